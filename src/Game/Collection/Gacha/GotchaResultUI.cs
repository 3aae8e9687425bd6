/*
 * Leads the player through the prizes of a draw. OpenResult queues them and ShowNext takes one at
 * a time: SetResult credits it and starts the lid, EnableCollider opens the box when the clip ends
 * or on a tap, and the next tap calls ShowNext again. Whether the prize group is active tells the
 * two phases apart. When the queue is empty, CloseResult hides the view and calls back to whoever
 * opened it.
 */
using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>Opens the boxes of a draw, one after the other. A tap opens at once, the next one leads on.</summary>
public sealed partial class GotchaResultUI : Component
{
    const string Opening = "Heavy_S";
    const int Finest = 5;
    const float OpeningTime = 1.9f, RevealTime = 0.8f, PaperTime = 0.45f, BarTime = 0.15f, FirstTap = 0.3f;

    Queue<Result_5015.Result_5015_Inner_Inner> results = [];
    Action ended = null!;
    GearPrize? gear;
    string ground = "";
    /// <summary>
    /// Time since the current phase began. It restarts when a box appears and again when it opens,
    /// and serves both the tap guard and Shine.
    /// </summary>
    float shownFor;

    internal void OpenResult(GotchaResultInner pack, GotchaDraw draw, Action done)
    {
        (results, ended) = (new(pack.items), done);
        // Set before ShowNext, as SetResult reads the ground. The callback above must be in place
        // too: an empty pack closes at once and calls it.
        box.Name = "icon/gift_" + draw.Color;
        ground = draw.IsSpecial ? "burst/grape" : "burst";
        ShowNext();
    }

    public override void Update()
    {
        shownFor += GameTime.Delta;
        // Only while the box is shut; afterwards this would bring back the light that
        // EnableCollider puts out.
        if (!prize.ActiveSelf)
            Shine();
    }

    public void OnClick(SceneObject go)
    {
        // Ignores taps in the first 0.3 of each phase, so a quick double tap that opens a box
        // doesn't also skip its prize.
        if (shownFor < FirstTap)
            return;
        if (prize.ActiveSelf)
            ShowNext();
        else
        {
            EnableCollider();
            starEffect.Cancel = true;
        }
    }

    void ShowNext()
    {
        // Needed here because ShowThing never touches the model: coins after a rod would otherwise
        // lie on top of it. For the first box there is none yet.
        Objects.DestroyNow(model.Alive());
        if (results.TryDequeue(out var won))
            SetResult(won);
        else
            CloseResult();
    }

    void CloseResult()
    {
        Object.SetActive(false);
        ended();
    }

    /// <summary>The prize is the player's before its box is open: whatever happens then, nothing is lost.</summary>
    void SetResult(Result_5015.Result_5015_Inner_Inner won)
    {
        shownFor = 0;
        // Cleared because only gear sets it. Left over from the last box, it would give coins the
        // shine and the bar of a rod.
        gear = null;
        if (GearPrize.IsGear(won.gacha_get_id))
            ShowGear(gear = GearPrize.Take(won.gacha_get_id, won.gacha_get_index, won.gacha_get_value));
        else
            ShowThing(won);
        itemCountLabel.Text = Count(won.gacha_get_value);
        // BurstOpen may have changed the ground for the previous prize, so it is put back for each
        // box.
        back.Name = ground;
        // IsFinest looks at gear, so this must follow the branch above that sets it.
        shineGlow.Name = IsFinest ? "glow/sun" : "glow/rose";
        shineRays.SetActive(IsFinest);
        fountain.SetActive(false);
        prize.SetActive(false);
        (box.Alpha, flash.Alpha, hint.Alpha) = (1, 0, 0);
        // The view starts out hidden, so it is turned on before the lid plays.
        Object.SetActive(true);
        lid.Play(Opening);
    }

    bool IsFinest => gear is { Stars: >= Finest };
    bool IsFine => gear is { Stars: Finest - 1 };

    /// <summary>Light comes out of the box before it opens, more with each knock. Only four and five stars shine.</summary>
    void Shine()
    {
        var knock = Knocks.LastOrDefault(knock => knock <= shownFor);
        // Each knock lights up to its share of the last one, 0.75, 1.25 and 1.75 over 1.75, or
        // about 0.43, 0.71 and 1, then sinks towards 65% of that until the next.
        var strength = knock == 0 ? 0 : (knock + 0.5f) / (Knocks[^1] + 0.5f) * (0.65f + 0.35f * MathF.Exp(-5 * (shownFor - knock)));
        // Four stars get 60% of the light, five all of it, and anything else none.
        shine.Alpha = IsFinest ? strength : IsFine ? 0.6f * strength : 0;
        shine.Object.LocalScale = new(0.5f + 0.5f * strength);
    }

    /// <summary>The box is open.</summary>
    void EnableCollider()
    {
        // A tap can come in the middle of the clip; stopping it keeps the remaining knocks and its
        // own opening from following.
        lid.Stop();
        shownFor = 0;
        shine.Alpha = 0;
        prize.SetActive(true);
        Sounds.Volume = SettingData.Instance.soundVolume;
        Sounds.PlayOnce(AudioClips.Get("TresureBox"));
        if (IsFinest)
            BurstOpen();
        // The bar runs from the old share to the new: 3 spares becoming 5 of 10 fill it from 0.3
        // to 0.5. Without a next upgrade, as with lures, Needed is 0 and nothing moves.
        if (gear is { Needed: > 0 } piece)
            Tweens.Value(Object, piece.Share(piece.Before), piece.Share(piece.Now), value => itemCountProgressBar.Value = value, new(BarTime, PaperTime));
    }

    void BurstOpen()
    {
        back.Name = "burst/sun";
        fountain.SetActive(true);
        Tweens.Shake(prize, new(16, 16), new(0.5f));
        Sounds.PlayOnce(AudioClips.Get("EFF_WIN"), delay: 0.15f);
    }

    void ShowGear(GearPrize piece)
    {
        // the words beside the bar say that it is a spare copy; lures are used up, so there are always new ones
        var isSpare = !piece.IsNew && piece.Id < GearRules.FirstLure;
        // The cases are tried in order, so they rely on ids rising from rods to lines to lures.
        Tell(piece.Name, isSpare ? ""
            : Hub.m_SourceTextData.GetGotchaTime(piece.Id switch { < GearRules.FirstLine => "GotchaGetRod", < GearRules.FirstLure => "GotchaGetLine", _ => "GotchaGetLure" }));
        starSprites.Object.SetActive(true);
        starSprites.Show(piece.Stars);
        goNewCong.SetActive(piece.IsNew);
        itemIcon.Object.SetActive(false);
        itemCountProgressBar.Object.Parent!.SetActive(piece.HasSpares);
        // The bar waits at the old share until the box opens, though the number beside it already
        // has the new count.
        itemCountProgressBar.Value = piece.Share(piece.Before);
        labCount.Text = piece.Spares;
        model = Packaged.Make(() =>
        {
            var holder = new SceneObject("Gear");
            GearCard.ShowGear(holder, piece.Id, piece.Model, default, 460, 270);
            return holder;
        }, spot);
    }

    void ShowThing(Result_5015.Result_5015_Inner_Inner won)
    {
        Tell(PrizeNames.Of(won.gacha_get_id), Caption(won.gacha_get_id));
        itemIcon.Name = $"icon_{won.gacha_get_id}";
        itemIcon.Object.SetActive(true);
        starSprites.Object.SetActive(false);
        goNewCong.SetActive(false);
        itemCountProgressBar.Object.Parent!.SetActive(false);
        Keep(won.gacha_get_id, won.gacha_get_value);
    }

    void Tell(string name, string caption) => (equipName.Text, getLabel.Text) = (name, caption);

    static string Count(int count) => Hub.m_SourceTextData.GetGotchaTime("GaeCount").Replace("{0}", $"{count}");

    static string Caption(int id)
    {
        var words = Hub.m_SourceTextData;
        // Power items and quick hooks share one caption; any id not named here gets the last one.
        return id switch
        {
            PrizeIds.Coins => words.GetGotchaTime("GotchaGetCoin"),
            PrizeIds.Bucks => words.GetGotchaTime("GotchaGetBucks"),
            PrizeIds.Energy => words.GetGotchaTime("GotchaGetEnergy"),
            PrizeIds.FriendPoints => words.GetGotchaTime("GotchaGetPP"),
            PrizeIds.GotchaPoints => Texts.GetLocalString(13),
            PrizeIds.PowerItem or PrizeIds.QuickHook => Texts.GetReady_Prepare(4),
            _ => Texts.GetForTheTrip(),
        };
    }

    /// <summary>The totals that came with the draw are without it; only the shells' total has them all.</summary>
    static void Keep(int id, int count)
    {
        if (id != PrizeIds.GotchaPoints)
            Player.Instance.Credit(id, count);
    }
}
