using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>A picture that the server wants to be seen, with a time to be seen in and perhaps a screen that it leads to.</summary>
public sealed record NoticeData(int nIndex, string bodyURL, int action, string redirectURL, long stTime, long endTime)
{
    /// <summary>The day on which the player had enough of it, as yyyyMMdd; 0 for none.</summary>
    public int HiddenOn
    {
        get => Platform.EncryptedPreferences.GetInt($"NI{nIndex}");
        set
        {
            Platform.EncryptedPreferences.SetInt($"NI{nIndex}", value);
            Platform.EncryptedPreferences.Save();
        }
    }
}
