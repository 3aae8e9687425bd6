using System.Collections.Concurrent;

namespace Ostrelle.Server;

/// <summary>
/// One thread works for all requests. It takes everything that waits into one transaction,
/// and an answer leaves only when its transaction is stored. A job that throws leaves nothing behind and fails alone.
/// </summary>
public sealed class TransactionQueue : IDisposable
{
    const int MostInOne = 64;

    readonly BlockingCollection<(Func<byte[]> Work, TaskCompletionSource<byte[]> Answer)> waiting = [];
    readonly AccountStore store;
    readonly Thread thread;

    public TransactionQueue(AccountStore store)
    {
        this.store = store;
        thread = new Thread(Run) { IsBackground = true, Name = "game server" };
        thread.Start();
    }

    public Task<byte[]> Add(Func<byte[]> work)
    {
        var answer = new TaskCompletionSource<byte[]>(TaskCreationOptions.RunContinuationsAsynchronously);
        waiting.Add((work, answer));
        return answer.Task;
    }

    public void Dispose()
    {
        waiting.CompleteAdding();
        thread.Join();
        waiting.Dispose();
    }

    void Run()
    {
        var batch = new List<(Func<byte[]> Work, TaskCompletionSource<byte[]> Answer)>();
        foreach (var first in waiting.GetConsumingEnumerable())
        {
            batch.Add(first);
            while (batch.Count < MostInOne && waiting.TryTake(out var next))
                batch.Add(next);
            Work(batch);
            batch.Clear();
        }
    }

    void Work(List<(Func<byte[]> Work, TaskCompletionSource<byte[]> Answer)> batch)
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
            foreach (var job in batch)
                job.Answer.SetException(exception);
        }
    }

    (byte[] Answer, Exception? Fault) Try(Func<byte[]> work)
    {
        try
        {
            return (store.InPart(work), null);
        }
        catch (Exception exception)
        {
            return ([], exception);
        }
    }
}
