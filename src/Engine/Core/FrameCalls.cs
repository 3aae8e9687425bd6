/*
 * Keeps the components that are switched on, in one list per kind of frame call, and runs those
 * lists when GameLoop asks. Component adds itself when it comes on and removes itself when it goes
 * off, with the same CallSet both times. A component gets no frame call before RunStarts has
 * started it, so one that comes on later in a tick waits for the next.
 */
namespace Ostrelle.Engine;

/// <summary>The components that want per-frame calls, each list in creation order.</summary>
static class FrameCalls
{
    sealed class CallList
    {
        readonly List<Component> members = [];
        Component[] running = new Component[64];

        public void Add(Component component)
        {
            // Searches from the end, since new components have the highest serials. One that comes
            // back finds its old place: serial 5 among 3, 7, 9 goes in at index 1.
            var at = members.Count;
            while (at > 0 && members[at - 1].Serial > component.Serial)
                at--;
            members.Insert(at, component);
        }

        public void Remove(Component component) => members.Remove(component);

        /// <summary>Members may come and go meanwhile; who left is not called any more.</summary>
        public void Run(Action<Component> call)
        {
            var count = members.Count;
            if (running.Length < count)
                running = new Component[count * 2];
            // Calls may change members, so a copy is walked; IsOn is read at each one's turn.
            members.CopyTo(running);
            for (var i = 0; i < count; i++)
                if (running[i] is { IsOn: true, IsStarted: true } component)
                    Guard.Run(component, call);
            // The array is kept for the next run and must not hold on to destroyed components.
            Array.Clear(running, 0, count);
        }
    }

    static readonly CallList Updates = new(), LateUpdates = new(), FixedUpdates = new();
    static readonly List<Component> Unstarted = [];
    static readonly List<Component> Starting = [];

    public static void Add(Component component, CallSet calls)
    {
        if (!component.IsStarted)
            Unstarted.Add(component);
        if (calls.Update)
            Updates.Add(component);
        if (calls.LateUpdate)
            LateUpdates.Add(component);
        if (calls.FixedUpdate)
            FixedUpdates.Add(component);
    }

    public static void Remove(Component component, CallSet calls)
    {
        if (!component.IsStarted)
            Unstarted.Remove(component);
        if (calls.Update)
            Updates.Remove(component);
        if (calls.LateUpdate)
            LateUpdates.Remove(component);
        if (calls.FixedUpdate)
            FixedUpdates.Remove(component);
    }

    public static void RunStarts()
    {
        if (Unstarted.Count == 0)
            return;
        Starting.AddRange(Unstarted);
        Unstarted.Clear();
        // Unstarted is in the order of switching on, which can differ from creation order.
        Starting.Sort(static (a, b) => a.Serial.CompareTo(b.Serial));
        foreach (var component in Starting)
            if (component.IsOn && !component.IsStarted)
                component.BeginFrames();
        Starting.Clear();
    }

    public static void RunFixed() => FixedUpdates.Run(static c => c.FixedUpdate());
    public static void RunUpdates() => Updates.Run(static c => c.Update());
    public static void RunLate() => LateUpdates.Run(static c => c.LateUpdate());
}
