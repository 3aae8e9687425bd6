/*
 * Fills the page of one map from its number. SetMapInfo stores that number and shows either the
 * button or the lock. Price, clicks and the request for fish read the stored number, so SetMapInfo
 * has to come first.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The page of one map: what lives there, and the way onto the water or the lock before it.</summary>
public sealed class SelectMapItem : Component
{
    int m_iIndex;

    public Widget goButtonDay { get; set; } = null!;
    public SceneObject goOpenDay { get; set; } = null!;
    public SceneObject goLockDay { get; set; } = null!;
    public Label labOpenLvDay { get; set; } = null!;
    public Label labSpendEnergy { get; set; } = null!;
    public SelectMapSetting_New mapSetting { get; set; } = null!;

    public void SetMapInfo(int index, bool isEffect)
    {
        m_iIndex = index;
        mapSetting.ShowMap(index, Hub.selectMapControl.maxStage, isEffect);
        var isOpen = Hub.IsMapOpened(index);
        goButtonDay.TakesInput = isOpen;
        goOpenDay.SetActive(isOpen);
        goLockDay.SetActive(!isOpen);
        if (!isOpen)
            labOpenLvDay.Text = Texts.GetOpening(Hub.mainQuest_Mamanger.openMapQuestNumber[index - RoadRules.FirstMap]);
        // Comes after the index is stored: map 101 is odd and takes entry 1 of the price list, map
        // 102 takes entry 2.
        ShowPrice();
    }

    /// <summary>Hot times change it.</summary>
    public void ShowPrice() => labSpendEnergy.Text = EnergyText.Cost(Hub.spendEnergy[m_iIndex % 2 == 1 ? 1 : 2]);

    public void SetSpotInfo(bool isEnd, int caught, int species) => mapSetting.ShowAlbum(isEnd, caught, species);

    public void OnClickGo(SceneObject go)
    {
        // The button is known by its object's name, so under another name a press would do
        // nothing.
        if (go.Name == "7_Go_btn_day")
            SelectMapPanel.Instance?.GoDay(m_iIndex);
        else if (go.Name == "7_Go_btn_night")
            SelectMapPanel.Instance?.GoNight(m_iIndex);
    }

    public void OnclickMapFishInfo(SceneObject go) => SelectMapPanel.AskForMapFish(m_iIndex);
}
