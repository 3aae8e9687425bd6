using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>An event that counts what the player collects. Prizes wait at the marks of a track, and one claim takes the next.</summary>
public abstract partial class PrizeTrackPopup : EventPopup
{
    /// <summary>What waits at a mark.</summary>
    protected sealed record Mark(int Goal, params (int Id, int Count)[] Prizes);

    public IconText labCountValue { get; set; } = null!;
    public ProgressBar Gauge { get; set; } = null!;

    /// <summary>One for each mark: reached, and taken.</summary>
    public SceneObject[] GaugeDot { get; set; } = [];
    public SceneObject[] GetIcon { get; set; } = [];
    public Label[] Goals { get; set; } = [];
    public RewardIconMgr[][] Prizes { get; set; } = [];
    public Button Receive { get; set; } = null!;

    protected abstract IReadOnlyList<Mark> Track { get; }
    protected abstract int Collected { get; }

    /// <summary>How many prizes have been taken.</summary>
    protected abstract int Claimed { get; }

    /// <summary>Asks the server for the next prize; <see cref="ReceiveRewardResult"/> takes a grant, <see cref="OnRefused"/> anything else.</summary>
    protected abstract void Claim();

    /// <summary>Keeps the counts that come with a granted prize.</summary>
    protected abstract void Count(Reply reply);

    public void OnClickReceive(SceneObject button) => Claim();

    protected override void Show()
    {
        for (var i = 0; i < Goals.Length && i < Track.Count; i++)
        {
            Goals[i].Text = $"{Track[i].Goal}";
            foreach (var (place, prize) in Prizes[i].Zip(Track[i].Prizes))
                place.SetIcon(prize.Id, prize.Count);
        }
        UpdateGetRewardInfo();
    }

    protected override void ShowEnd() => Receive.IsDisabled = true;

    protected void ReceiveRewardResult(Reply reply)
    {
        var won = Track[Claimed].Prizes;
        Count(reply);
        ShowWon(won);
        UpdateGetRewardInfo();
    }

    protected void OnRefused(Reply? reply)
    {
        if (reply is not null)
            IsGranted(reply);
    }

    void UpdateGetRewardInfo()
    {
        labCountValue.Text = GlobalData.Amount(Collected);
        var reached = Track.Count(mark => Collected >= mark.Goal);
        for (var i = 0; i < GaugeDot.Length; i++)
        {
            GaugeDot[i].SetActive(i < reached);
            GetIcon[i].SetActive(i < Claimed);
        }
        var before = reached == 0 ? 0 : Track[reached - 1].Goal;
        var part = reached == Track.Count ? 0 : (Collected - before) / (float)(Track[reached].Goal - before);
        Gauge.Value = (reached + part) / Math.Max(Track.Count, 1);
        Receive.IsDisabled = Claimed >= reached;
    }
}
