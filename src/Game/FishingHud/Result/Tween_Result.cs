/*
 * Plays the entrance of the panel for a find. Enabling it only resets the pieces and raises a
 * flag; the first Update after that starts the fade and the timelines, once. The caller thus has
 * until that frame to set _isNew, which decides whether Reward plays too and which is not cleared
 * here.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Presents a find: whatever the line brought up that is no fish.</summary>
public sealed class Tween_Result : Component
{
    static readonly Timeline Opening = new(
        Cue.Spin("Rays", 10),
        Cue.Fade("Flash", 0, 0.1f, 0, 1),
        Cue.Fade("FishPoint", 0, 0.1f, 0, 1),
        Cue.Scale("Rays", 0, 0.1f, 0, 2.82f, Eases.QuadOut),
        Cue.Sound(0, "ResultOpen"),
        Cue.Fade("Flash", 0.1f, 0.23f, null, 0),
        Cue.Scale("Rays", 0.1f, 0.23f, null, 1, Eases.BackOut));

    static readonly Timeline Reward = new(
        Cue.Sound(0.46f, "ResultRecord"),
        Cue.Scale("PrizeFlash", 0.56f, 0.23f, 0, 8),
        Cue.Fade("PrizeFlash", 0.56f, 0.23f, 1, 0),
        Cue.Fade("Prize", 0.63f, 0.2f, 0, 1),
        Cue.MoveY("Prize", 0.63f, 0.2f, -184, -76, Eases.BackOut));

    bool _isOnEnable;

    /// <summary>It brings something at once. A treasure box must be opened first.</summary>
    public bool _isNew;

    public override void OnEnabled()
    {
        Opening.Reset(Object);
        // Reward is reset even if it won't play, or a prize shown for an earlier find could stay
        // in view.
        Reward.Reset(Object);
        _isOnEnable = true;
    }

    public override void OnDisabled() => Timeline.Stop(Object);

    public override void Update()
    {
        if (!_isOnEnable)
            return;
        _isOnEnable = false;
        Hub.ScreenFade.StartFadeIn(0.4f);
        Opening.Play(Object);
        if (_isNew)
            Reward.Play(Object);
    }
}
