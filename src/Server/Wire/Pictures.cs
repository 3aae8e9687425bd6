namespace Ostrelle.Server;

/// <summary>
/// The pictures that replies name by address. The server can't paint; the program that started it does.
/// Without a painter the features that need pictures stay closed.
/// </summary>
public sealed class Pictures(Func<string, Task<byte[]?>>? painter)
{
    const string Folder = "/pictures/", Extension = ".png";

    /// <summary>Known once the server listens.</summary>
    public string Address { get; set; } = "";

    public bool AreThere => painter != null;

    public string Url(string name) => AreThere ? Address + Folder + name + Extension : "";

    public async Task<byte[]?> Find(string path) =>
        painter != null && path.StartsWith(Folder, StringComparison.Ordinal) && path.EndsWith(Extension, StringComparison.Ordinal)
            ? await painter(path[Folder.Length..^Extension.Length])
            : null;
}
