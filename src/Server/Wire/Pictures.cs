using System.Collections.Concurrent;

namespace Ostrelle.Server;

/// <summary>
/// The pictures that replies name by address. The server can't paint; the program that started it does.
/// Without a painter the features that need pictures stay closed. Anybody on this machine may ask for a picture, so only those that a
/// reply has named are painted, and once.
/// </summary>
public sealed class Pictures(Func<string, Task<byte[]?>>? painter)
{
    const string Folder = "/pictures/", Extension = ".png";

    /// <summary>By name; none until somebody asks.</summary>
    readonly ConcurrentDictionary<string, Task<byte[]?>?> named = [];

    /// <summary>Known once the server listens.</summary>
    public string Address { get; set; } = "";

    public bool AreThere => painter != null;

    public string Url(string name)
    {
        if (!AreThere)
            return "";
        var path = Folder + name + Extension;
        named.TryAdd(path, null);
        return Address + path;
    }

    public async Task<byte[]?> Find(string path)
    {
        if (painter == null || !named.TryGetValue(path, out var picture))
            return null;
        if (picture is null or { IsFaulted: true })
            named[path] = picture = painter(path[Folder.Length..^Extension.Length]);
        return await picture;
    }
}
