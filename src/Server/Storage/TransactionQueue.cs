/*
 * Passes work from many callers to one thread, which runs it against the store. Add queues a job
 * with its promise, Run gathers a batch, and Work runs each job through Try in a savepoint of its
 * own, then completes the promises once the shared commit is done.
 */
using System.Collections.Concurrent;

namespace Ostrelle.Server;

/// <summary>
/// One thread works for all requests. It takes everything that waits into one transaction,
/// and an answer leaves only when its transaction is stored. A job that throws leaves nothing behind and fails alone.
/// </summary>
public sealed class TransactionQueue : IDisposable
{
    const int MostInOne = 64;

    readonly BlockingCollection<(Func<object?> Work, TaskCompletionSource<object?> Answer)> waiting = [];
    readonly AccountStore store;
    readonly Thread thread;

    public TransactionQueue(AccountStore store)
    {
        this.store = store;
        thread = new Thread(Run) { IsBackground = true, Name = "game server" };
        thread.Start();
    }

    public async Task<T> Add<T>(Func<T> work)
    {
        // Without this option a caller's code after its await could run on the queue's thread
        // inside SetResult and hold up the rest.
        var answer = new TaskCompletionSource<object?>(TaskCreationOptions.RunContinuationsAsynchronously);
        waiting.Add((() => work(), answer));
        return (T)(await answer.Task)!;
    }

    /// <summary>For who has time to wait.</summary>
    public T Do<T>(Func<T> work) => Add(work).GetAwaiter().GetResult();

    public void Dispose()
    {
        // Run still works off what is queued and then leaves its loop, so Join waits for the last
        // answers. A job must not call this: the thread would wait for itself.
        waiting.CompleteAdding();
        thread.Join();
        waiting.Dispose();
    }

    void Run()
    {
        var batch = new List<(Func<object?> Work, TaskCompletionSource<object?> Answer)>();
        foreach (var first in waiting.GetConsumingEnumerable())
        {
            batch.Add(first);
            // TryTake does not wait, so a lone job is committed at once. With 100 waiting, one
            // batch takes 64 and the next 36.
            while (batch.Count < MostInOne && waiting.TryTake(out var next))
                batch.Add(next);
            Work(batch);
            batch.Clear();
        }
    }

    void Work(List<(Func<object?> Work, TaskCompletionSource<object?> Answer)> batch)
    {
        try
        {
            var outcomes = store.InTransaction(() => batch.ConvertAll(job => Try(job.Work)));
            for (var i = 0; i < batch.Count; i++)
            {
                if (outcomes[i] is { Fault: { } fault })
                    batch[i].Answer.SetException(fault);
                else
                    batch[i].Answer.SetResult(outcomes[i].Answer);
            }
        }
        catch (Exception exception)
        {
            // The transaction itself failed, so jobs that went well in their own part fail too.
            foreach (var job in batch)
                job.Answer.SetException(exception);
        }
    }

    (object? Answer, Exception? Fault) Try(Func<object?> work)
    {
        try
        {
            return (store.InPart(work), null);
        }
        catch (Exception exception)
        {
            return (null, exception);
        }
    }
}
