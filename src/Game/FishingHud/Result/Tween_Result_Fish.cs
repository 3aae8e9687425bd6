using System.Collections;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>
/// Presents a caught fish step by step whenever its panel is shown, and leads there from the lift. What the panel shows is
/// said between showing it and the next frame.
/// </summary>
public sealed partial class Tween_Result_Fish : Component
{
    public const int BadgeCount = 7;

    const float BadgePitch = 56, FirstBadge = -262;

    /// <summary>Without a record to celebrate, what follows comes so much earlier.</summary>
    const float RecordTime = 1.4f;

    readonly List<int> badges = [];
    bool _isOnEnable, m_bStartMoveBtn;
    Fish_OrbitControl turning = null!;
    CatchRibbon ribbon = null!;

    /// <summary>The catch is a first one or the heaviest of its species.</summary>
    public bool _isNew;

    /// <summary>What the panel shows first. It comes over the lifted catch, so that the one passes into the other.</summary>
    public Widget cameraTexture { get; set; } = null!;

    public ModelView Fish { get; set; } = null!;

    public static Tween_Result_Fish Build(VeskUI_Control hub, SceneObject panel, ModelView fish)
    {
        var cover = MainScene.Layer(hub.Object, "cameraTexture", MainScene.CoverLayer - 2).Area("Cover", default, Screen.Width, Screen.Height);
        cover.Object.Sprite("Burst", "burst", default, Screen.Width, Screen.Height);
        cover.Alpha = 0;
        var steps = panel.Add<Tween_Result_Fish>();
        (steps.cameraTexture, steps.ribbon) = (cover, CatchRibbon.Build(cover.Object));
        (steps.Fish, steps.turning) = (fish, Fish_OrbitControl.Build(fish));
        return steps;
    }

    public override void OnEnabled()
    {
        TargetInitialization();
        badges.Clear();
        (_isNew, m_bStartMoveBtn, _isOnEnable) = (false, false, true);
    }

    public override void OnDisabled()
    {
        Timeline.Stop(Object);
        TargetInitialization();
        Tweens.Stop(cameraTexture.Object);
        cameraTexture.Alpha = 0;
    }

    public override void Update()
    {
        if (!_isOnEnable)
            return;
        _isOnEnable = false;
        cameraTexture.Alpha = 0; // the panel looks the same now
        Opening.Play(Object);
        turning.Begin(Fish.Rotation);
        Fish.Sway();
        if (badges.Count > 0)
            BadgeSound.Play(Object);
        foreach (var badge in badges)
            Badges[badge].Play(Object);
        if (_isNew)
            Record.Play(Object);
        var shift = _isNew ? 0 : -RecordTime;
        Ending.Play(Object, shift);
        StartRoutine(MoveBtn(ButtonsAt + shift));
    }

    /// <summary>Pins a badge beside the others on the paper's edge.</summary>
    public void AddBadge(int badge, string sprite)
    {
        var mark = Object.Find($"Badge_{badge}")!;
        mark.Get<Sprite>()!.Name = sprite;
        mark.LocalPosition = mark.LocalPosition with { X = FirstBadge + badges.Count * BadgePitch };
        badges.Add(badge);
    }

    /// <summary>The catch has been counted for the stage: the buttons may come.</summary>
    public void SetBtnMove() => m_bStartMoveBtn = true;

    public void SetShowFaceCamera(bool show) => cameraTexture.Object.SetActive(show);

    public void WhiteOut()
    {
        SetShowFaceCamera(true);
        ribbon.Show(GameData.Instance.fishdata.id);
        Tweens.Fade(cameraTexture.Object, 1, new(0.4f, 2.3f, Eases.QuadIn));
    }

    /// <summary>The buttons go, and so does the fish.</summary>
    public void Leave(bool isSold) => (isSold ? Sold : Freed).Play(Object);

    void TargetInitialization()
    {
        foreach (var steps in All)
            steps.Reset(Object);
    }

    IEnumerator MoveBtn(float delay)
    {
        yield return Wait.Seconds(delay);
        yield return Wait.Until(() => m_bStartMoveBtn);
        Buttons.Play(Object);
    }
}
