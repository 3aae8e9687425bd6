using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>The result screen's parts, where the hub finds them.</summary>
public sealed partial class Class_BattleResult_grp : Component
{
    /// <summary>On the panel of a caught fish.</summary>
    public Tween_Result_Fish Tween_Result_fish = null!;

    /// <summary>Where the panel of a find is hung, once one is caught.</summary>
    public SceneObject ItemResult_Panel_Point = null!;

    /// <summary>Takes all presses until the buttons are in place.</summary>
    public SceneObject BlockCollider = null!;
    public NewFishPopup GoNewFishPopup = null!;

    /// <summary>The round buttons beside the fish; they don't belong on its picture.</summary>
    public SceneObject SideButtons = null!;

    // the fish
    public ModelView FishPoint = null!;
    public Sprite Grade = null!;
    public CatchRibbon Ribbon = null!;
    public Label FishName_Label = null!, Weight_value = null!, BestWeight_value = null!;
    public Label Exp_Value = null!, Time_Value = null!, Btn_Price_Label = null!;

    /// <summary>Where the experience flies from.</summary>
    public SceneObject Exp_sprite = null!;

    // the sign of a record, and what the record brings
    public Sprite RecordIcon = null!;
    public IconText RecordPrize = null!;

    /// <summary>The player's place in the world, or in the contest.</summary>
    public RankLine GoWorldRank = null!;

    // the best of this species; the first card is the player's own
    public SceneObject HighScore_Root = null!;
    public Grid HighScore_Grid = null!;
    public HighScoreCard[] HighScore_grp = [];
    public Segments RankTabs = null!;
    public Label ErrorMsg_Label = null!;

    public ExpBar Exp_Bar_Slider = null!;

    /// <summary>Where coins arrive.</summary>
    public SceneObject Coin_Counter = null!;

    /// <summary>The server has counted the catch.</summary>
    public void ShowLevel(float progress, int level) => Exp_Bar_Slider.Keep(progress, level);

    public void ShowError(string text)
    {
        ErrorMsg_Label.Text = text;
        ErrorMsg_Label.Object.SetActive(true);
    }

    public void HideRanking()
    {
        ErrorMsg_Label.Object.SetActive(false);
        foreach (var card in HighScore_grp)
            card.Object.SetActive(false);
    }

    /// <summary>Lines up the shown cards: the first places fill the strip, and move together when the player's own comes after them.</summary>
    public void Sort_High_Grp()
    {
        var shown = HighScore_grp.Count(static card => card.Object.ActiveSelf);
        HighScore_Grid.CellWidth = CardWidth * (Places + 1) / Math.Max(shown, Places);
        HighScore_Grid.Reposition();
    }
}
