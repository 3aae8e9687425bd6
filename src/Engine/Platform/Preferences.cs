using System.Security.Cryptography;
using System.Text.Json;
using Ostrelle.Files;

namespace Ostrelle.Engine;

/// <summary>Small values by name that outlive the program: numbers and texts in one file, sealed when a seal is given.</summary>
public sealed class Preferences
{
    readonly DataFolder folder;
    readonly string fileName;
    readonly Seal? seal;
    readonly Dictionary<string, string> values;
    bool changed;

    /// <summary>The file is there and can't be read now. It must still be there when it can.</summary>
    public bool AreOutOfReach { get; private set; }

    /// <summary>The file was damaged, or its key was, and everything begins anew.</summary>
    public bool WereDamaged { get; private set; }

    public Preferences(DataFolder folder, string fileName, Seal? seal = null)
    {
        this.folder = folder;
        this.fileName = fileName;
        this.seal = seal;
        values = Load();
    }

    public IEnumerable<string> Names => values.Keys;

    public bool Has(string name) => values.ContainsKey(name);

    public int GetInt(string name, int absent = 0) =>
        values.TryGetValue(name, out var text) && int.TryParse(text, out var value) ? value : absent;

    public float GetFloat(string name, float absent = 0) =>
        values.TryGetValue(name, out var text) && float.TryParse(text, out var value) ? value : absent;

    public string GetText(string name, string absent = "") => values.GetValueOrDefault(name, absent);

    public void SetInt(string name, int value) => SetText(name, value.ToString());
    public void SetFloat(string name, float value) => SetText(name, value.ToString());

    public void SetText(string name, string value)
    {
        changed |= !values.TryGetValue(name, out var old) || old != value;
        values[name] = value;
    }

    /// <summary>Writes the file when something has changed. A full disk costs a line in the log, not the game.</summary>
    public void Save()
    {
        if (!changed || AreOutOfReach)
            return;
        try
        {
            var bytes = JsonSerializer.SerializeToUtf8Bytes(values);
            folder.Write(fileName, seal?.Close(bytes) ?? bytes);
            changed = false;
        }
        catch (IOException exception)
        {
            Log.Error($"the preferences were not saved: {exception.Message}");
        }
    }

    Dictionary<string, string> Load()
    {
        try
        {
            return folder.Read(fileName) is { } bytes ? Parse(bytes) : [];
        }
        catch (IOException exception)
        {
            AreOutOfReach = true;
            Log.Error($"{exception.Message} The game does without it, and changes are not kept.");
            return [];
        }
    }

    Dictionary<string, string> Parse(byte[] bytes)
    {
        try
        {
            return JsonSerializer.Deserialize<Dictionary<string, string>>(seal?.Open(bytes) ?? bytes) ?? [];
        }
        catch (Exception exception) when (exception is JsonException or CryptographicException)
        {
            WereDamaged = true;
            Log.Warning($"'{fileName}' is damaged and kept as '{folder.SetAside(fileName)}'");
            return [];
        }
    }
}
