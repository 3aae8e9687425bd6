using System.Buffers.Binary;
using System.Collections;
using System.Text.Json;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>What the game keeps on this machine besides single preferences: options and logbook of each player. Also reads packaged tables.</summary>
public sealed class FileIO : Component
{
    const int OptionSize = 44, Counters = 8;
    string player = "";

    public static FileIO? Instance() => Living<FileIO>.One;

    /// <summary>A packaged JSON object, none when it is missing or something else.</summary>
    public static JsonElement? loadJsonDataTxt(string path)
    {
        if (Packaged.Text(path) is not { } text)
            return null;
        try
        {
            using var document = JsonDocument.Parse(text);
            return document.RootElement.ValueKind == JsonValueKind.Object ? document.RootElement.Clone() : null;
        }
        catch (JsonException exception)
        {
            Log.Warning($"'{path}' can't be read: {exception.Message}");
            return null;
        }
    }

    /// <summary>"Data/FishName/" gives the file of the current language in that folder.</summary>
    public static JsonElement? loadJsonData(string path) => loadJsonDataTxt(path + GlobalData.langStrPath[GlobalData.AppLanguage]);

    /// <summary>Before a login, the options belong to player -1.</summary>
    public void SetUserData() => player = $"{GlobalData.Instance().userIndexID}/";

    public void OptionSave()
    {
        var settings = SettingData.Instance;
        var record = new byte[OptionSize];
        float[] numbers = [settings.musicVolume, settings.soundVolume, settings.reelPosX, settings.reelPosY, settings.reelScale];
        int[] choices = [settings.reelPosType, settings.handleWay, settings.reelSkinType, settings.vibration, settings.replay];
        for (var i = 0; i < 5; i++)
        {
            BinaryPrimitives.WriteSingleLittleEndian(record.AsSpan(4 * i), numbers[i]);
            BinaryPrimitives.WriteInt32LittleEndian(record.AsSpan(20 + 4 * i), choices[i]);
        }
        FileSavePrefers("option", record);
        // the splash and the title play before any player is known
        Platform.EncryptedPreferences.SetFloat("T_SOUND_VOL", settings.soundVolume);
        Platform.EncryptedPreferences.SetFloat("T_MUSIC_VOL", settings.musicVolume);
        Platform.Preferences.Save();
        Platform.EncryptedPreferences.Save();
    }

    /// <summary>False when there is no record, or a damaged one.</summary>
    public bool OptionLoad()
    {
        SetUserData();
        if (FileLoadPrefers("option", OptionSize) is not { } record)
            return false;
        var settings = SettingData.Instance;
        settings.musicVolume = Number(0);
        settings.soundVolume = Number(1);
        settings.reelPosX = Number(2);
        settings.reelPosY = Number(3);
        settings.reelScale = Number(4);
        settings.reelPosType = Choice(5);
        settings.handleWay = Choice(6);
        settings.reelSkinType = Choice(7);
        settings.vibration = Choice(8);
        settings.replay = Choice(9);
        return true;

        float Number(int place) => BinaryPrimitives.ReadSingleLittleEndian(record.AsSpan(4 * place));
        int Choice(int place) => BinaryPrimitives.ReadInt32LittleEndian(record.AsSpan(4 * place));
    }

    /// <summary>What the player has done so far, for the logbook.</summary>
    public void AchivementSave()
    {
        int[] counters =
        [
            GameCenterData.fishingCount, GameCenterData.fishAlbumCount, GameCenterData.treasureBox, GameCenterData.pearlCount,
            GameCenterData.trashCanCount, GameCenterData.lv10RodCount, GameCenterData.lv10LineCount, GameCenterData.rivalTopCount,
        ];
        var record = new byte[4 * Counters];
        for (var i = 0; i < Counters; i++)
            BinaryPrimitives.WriteInt32LittleEndian(record.AsSpan(4 * i), counters[i]);
        FileSavePrefers("achivement", record);
    }

    /// <summary>False when there is no record, or a damaged one: then everything begins at 0.</summary>
    public bool AchivementLoad()
    {
        var record = FileLoadPrefers("achivement", 4 * Counters);
        (GameCenterData.fishingCount, GameCenterData.fishAlbumCount, GameCenterData.treasureBox, GameCenterData.pearlCount) = (Counter(0), Counter(1), Counter(2), Counter(3));
        (GameCenterData.trashCanCount, GameCenterData.lv10RodCount, GameCenterData.lv10LineCount, GameCenterData.rivalTopCount) = (Counter(4), Counter(5), Counter(6), Counter(7));
        return record is not null;

        int Counter(int place) => record is null ? 0 : BinaryPrimitives.ReadInt32LittleEndian(record.AsSpan(4 * place));
    }

    void FileSavePrefers(string name, byte[] data) => Platform.Preferences.SetText(player + name, Convert.ToBase64String(data));

    /// <summary>None when it is missing, damaged or too short.</summary>
    byte[]? FileLoadPrefers(string name, int size)
    {
        TakeOverRecord(player + name);
        var record = new byte[size + 3];
        return Convert.TryFromBase64String(Platform.Preferences.GetText(player + name), record, out var read) && read >= size ? record : null;
    }

    /// <summary>Earlier versions named a record by the profile's folder too, and lost it when that was moved. The newest stands last.</summary>
    static void TakeOverRecord(string name)
    {
        var kept = Platform.Preferences;
        if (!kept.Has(name) && kept.Names.LastOrDefault(older => older.EndsWith("/" + name, StringComparison.Ordinal)) is { } older)
            kept.SetText(name, kept.GetText(older));
    }

    public IEnumerator SaveDataAndOptionWait()
    {
        yield return Wait.Seconds(0.5f);
        OptionSave();
    }
}
