using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// How a screen asks the server and waits for it.
public sealed partial class VeskFacebook_Json
{
    readonly HashSet<Component> askers = [];

    /// <summary>A screen waits for its answer.</summary>
    public bool IsAsked => askers.Count > 0;

    /// <summary>
    /// Covers the screen until there is an answer, or none to come; who waits can't ask again. The answer is dropped when the asker is
    /// gone by then, and a refusal is told to the player.
    /// </summary>
    /// <param name="refused">For an asker to whom a refusal means something. Nothing in it: no answer came, and the player knows already.</param>
    public void Ask(Component asker, int packet, ShortHeader? record, Action<Reply> done, Action<Reply?>? refused = null)
    {
        refused ??= static reply =>
        {
            if (reply is not null)
                Popups.ShowFailed();
        };
        if (!askers.Add(asker))
            return;
        Hub.blockPanel.SetActive(true);
        var isOver = false;
        Send(new(packet, record)
        {
            Locks = true,
            Waits = true,
            Apply = reply => End(reply.IsOk ? done : refused, reply),
            OnNoReply = () => End(refused, null),
        });

        void End<T>(Action<T> answer, T reply)
        {
            // a screen that fails over a good answer was not refused
            if (isOver)
                return;
            isOver = true;
            if (askers.Remove(asker) && askers.Count == 0)
                Hub.blockPanel.SetActive(false);
            if (asker.Alive() is not null)
                answer(reply);
        }
    }
}
