/*
 * Shows the caught fish once more, large and with its prize, when the catch is a first one or a
 * record. Build leaves the window inactive and ties its opening tween and its button to the
 * handlers below. ShowPopup fills it from the result panel, which must therefore hold the fish
 * already, and activates it. The rays wait until the opening tween has finished.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>Celebrates the first catch of a species, or its new record.</summary>
public sealed class NewFishPopup : Component
{
    public Label Title { get; set; } = null!;
    public ModelView Fish { get; set; } = null!;
    public Label Name { get; set; } = null!;
    public Label Weight { get; set; } = null!;
    public IconText Prize { get; set; } = null!;

    /// <summary>Shown when the window has opened.</summary>
    public SceneObject Effect { get; set; } = null!;

    public static NewFishPopup Build(SceneObject parent)
    {
        var window = Ui.Window("NewFishPopup", 500, 500, color: "coral");
        window.SetParent(parent);
        // over the fish below, which it shows again
        window.LocalPosition = new(0, 60, 0);
        // The veil shifts with its window, so the offset is taken back: at -60 against the
        // window's 60 it is centred on the parent again.
        window.Find("Veil")!.LocalPosition = -window.LocalPosition;
        window.SetActive(false);
        var popup = window.Add<NewFishPopup>();
        popup.Title = window.Title();
        popup.Effect = window.Rays("Effect", (0, 92), 260);
        popup.Fish = window.Group("Fish", (0, 92)).Add<ModelView>();
        popup.Fish.SetSize(420, 190);
        popup.Fish.IsAlive = popup.Fish.IsFine = true;
        popup.Name = window.Label("Name", "", (0, -28), TextStyles.Head, 440);
        popup.Weight = window.Label("Weight", "", (0, -62), TextStyles.Soft, 440);
        popup.Prize = window.Amount("Prize", "", (0, -112), "icon/bucks", 160, 50);
        var close = window.Button("2_Close_NewFish_btn", "", (0, -190), ButtonSkins.Green).Says(static texts => texts.GetOK());
        close.Pressed = popup.OnClickClose;
        window.Get<TweenScale>()!.Finished = popup.OnFinishOpenPopup;
        return popup;
    }

    /// <param name="count">Bucks for a first catch, shells for a record.</param>
    public void ShowPopup(bool isNewFish, int count)
    {
        Title.Text = Texts.GetResult(isNewFish ? 7 : 8);
        var result = Hub.BattleResult_grp!;
        (Fish.Model, Fish.Rotation) = (result.FishPoint.Model, result.FishPoint.Rotation);
        (Name.Text, Weight.Text) = (result.FishName_Label.Text, result.Weight_value.Text);
        // The icons follow the same rule as the prize on the result itself, set in ShowRecord.
        // Change both together.
        Prize.Icon.Name = isNewFish ? "icon/bucks" : "icon/gotcha";
        Prize.Text = $"+{GlobalData.Amount(count)}";
        // The rays may still be on from an earlier showing. OnFinishOpenPopup turns them on again.
        Effect.SetActive(false);
        Object.SetActive(true);
        // a record has had its fanfare
        if (isNewFish)
            SoundManager.Instance?.PlaySnd(SoundManager.eSoundIndex.NewFish, false);
    }

    public void OnFinishOpenPopup() => Effect.SetActive(true);

    public void OnClickClose(SceneObject button) => Close();

    /// <summary>False when it wasn't open.</summary>
    public bool Close() => Object.Close();
}
