namespace Ostrelle.Server;

/// <summary>
/// The pictures that replies name by address. The server can't paint; the program that started it does.
/// Without a painter the features that need pictures stay closed.
/// </summary>
public sealed class Pictures(Func<string, byte[]?>? painter)
{
    const string Folder = "/pictures/", Extension = ".png";

    /// <summary>Known once the server listens.</summary>
    public string Address { get; set; } = "";

    public bool AreThere => painter != null;

    public string Url(string name) => AreThere ? Address + Folder + name + Extension : "";

    public byte[]? Find(string path) =>
        path.StartsWith(Folder, StringComparison.Ordinal) && path.EndsWith(Extension, StringComparison.Ordinal)
            ? painter?.Invoke(path[Folder.Length..^Extension.Length])
            : null;
}
