/*
 * Holds the player's options and keeps them in two places: the option record behind FileIO for
 * volumes, reel and the like, and the encrypted preferences for the two units. LoadData fills in
 * defaults where nothing was stored. ApplyVolumes carries the volumes over to what is playing, and
 * ChangeUnit switches both units together.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The player's options, as the option record keeps them, and the units.</summary>
public sealed class SettingData : Component
{
    const int Metric = 1, Imperial = 2;
    const string WeightKey = "WEIGHT_UNIT", DistanceKey = "DIS_UNIT";

    public float musicVolume = 1;
    public float soundVolume = 1;
    public float reelPosX;
    public float reelPosY = -280;
    public float reelScale = 0.9f;
    public int reelPosType;
    public int handleWay = 1;
    public int reelSkinType;
    public int vibration = 1;
    public int replay;

    /// <summary>1 metres and kilograms, 2 feet and pounds.</summary>
    public int unitDistance = Metric;
    public int unitWeight = Metric;

    public static SettingData Instance => Living<SettingData>.One!;

    public void LoadData()
    {
        // Without a readable record the defaults are set and saved at once. Afterwards reelPosY
        // and reelScale become -280 and 0.9 in either case, so stored values of these two do not
        // count.
        if (!FileIO.Instance()!.OptionLoad())
        {
            (musicVolume, soundVolume, reelPosX, reelPosType, handleWay, reelSkinType, vibration, replay) = (1, 1, 0, 0, 1, 0, 1, 0);
            (reelPosY, reelScale) = (-280, 0.9f);
            FileIO.Instance()!.OptionSave();
        }
        (reelPosY, reelScale) = (-280, 0.9f);
        unitWeight = Platform.EncryptedPreferences.GetInt(WeightKey);
        unitDistance = Platform.EncryptedPreferences.GetInt(DistanceKey);
        // The units are 1 and 2, so 0 is taken as no choice yet and replaced by metric.
        if (unitWeight == 0)
            SaveWeightUnit(Metric);
        if (unitDistance == 0)
            SaveDistanceUnit(Metric);
    }

    public void SaveData() => FileIO.Instance()!.OptionSave();

    /// <summary>What plays gets louder or softer at once, and music that had been silenced begins again.</summary>
    public void ApplyVolumes()
    {
        SoundManager.Instance?.SetVolume(soundVolume);
        Sound.Clicks.Volume = soundVolume;
        // A source without a clip yields null, which is not true, and is passed over; the loop can
        // therefore rely on Clip.
        foreach (var music in Scenes.FindAllByType<AudioSource>().Where(source => source.Clip?.Name.Contains("BGM") == true))
        {
            music.Volume = musicVolume;
            // Clips named BGM_2 get the new volume but are not set going again.
            if (!music.Clip!.Name.Contains("BGM_2") && !music.IsPlaying)
                music.GoOn();
        }
    }

    public void ChangeUnit()
    {
        // The weight alone decides for both: with weight 1 and distance 2, both become 2.
        var unit = unitWeight == Metric ? Imperial : Metric;
        SaveWeightUnit(unit);
        SaveDistanceUnit(unit);
        Platform.EncryptedPreferences.Save();
    }

    /// <summary>
    /// The assignment inside the argument sets the field and hands on the same value, so field and
    /// preference agree. ChangeUnit calls Save once, after both units.
    /// </summary>
    void SaveWeightUnit(int value) => Platform.EncryptedPreferences.SetInt(WeightKey, unitWeight = value);
    void SaveDistanceUnit(int value) => Platform.EncryptedPreferences.SetInt(DistanceKey, unitDistance = value);
}
