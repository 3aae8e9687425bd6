using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>Seven stamps for seven days of play. The presents themselves come by mail.</summary>
public sealed partial class DailyBonusEvent : Component, IBackKey
{
    const int TEXT_REWARD_SEND = 15, TEXT_NEXT_REWARD = 16;

    /// <summary>The cell whose stamp comes down once the window has opened.</summary>
    int effIndex = -1;

    public AttendItem[] attendItem { get; set; } = [];
    public Label lowerMessage { get; set; } = null!;
    public SceneObject CloseButton { get; set; } = null!;
    public AudioSource getSound { get; set; } = null!;

    /// <param name="isEffect">Today's stamp may be new, and is stamped before the player's eyes.</param>
    public void Show(Result_4012.Result_4012_Data visits, bool isEffect)
    {
        effIndex = isEffect && visits.newMail == 1 && visits.conCount <= attendItem.Length ? visits.conCount - 1 : -1;
        for (var i = 0; i < attendItem.Length; i++)
            attendItem[i].CheckItem(i < visits.conCount && i != effIndex, false);
        CloseButton.SetActive(effIndex < 0);
        lowerMessage.Text = Texts.GetDailyText()[effIndex < 0 ? TEXT_NEXT_REWARD : TEXT_REWARD_SEND].Replace("#", visits.conCount.ToString());
    }

    /// <summary>The window stands.</summary>
    public void OnFinishScale()
    {
        if (effIndex < 0)
            return;
        attendItem[effIndex].CheckItem(true, true);
        getSound.Volume = SettingData.Instance.soundVolume;
        getSound.Play();
        CloseButton.SetActive(true);
    }

    public bool CheckBackKey()
    {
        Hub.DestoryDailyBonusEvent();
        return true;
    }
}
