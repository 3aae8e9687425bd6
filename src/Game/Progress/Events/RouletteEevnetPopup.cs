/*
 * Turns the wheel to a prize that is known before it moves. Start asks the server for the point,
 * Spin speeds the wheel up, waits for the player or a time limit, and brakes onto that sector.
 * Only then is the result requested, which updates the turns and hands over the prize.
 * Roulette_Init is where each path ends, and it clears IsBusy for the next spin.
 */
using System.Collections;
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The wheel. The server has drawn the prize when it begins to turn; it comes to rest there.</summary>
public sealed partial class RouletteEevnetPopup : TurnEventPopup
{
    /// <summary>
    /// In degrees and seconds: full speed is reached after 1 s, and braking at 64 takes at least
    /// 5000 degrees and 12.5 s. LongestRun counts time at full speed only.
    /// </summary>
    const float MaxSpeed = 800, SpeedUp = 800, Braking = 64, LongestRun = 12;
    const float Sector = 36, SectorHeight = 160, EndTime = 0.6f;

    /// <summary>Degrees, counter-clockwise; the sector on top is the one that counts.</summary>
    float angle = Sector / 2;
    /// <summary>
    /// Set by the Stop button and polled by Run once a frame.
    /// </summary>
    bool isStopPressed;

    public Button goBtnStart { get; set; } = null!;
    public Button goBtnStop { get; set; } = null!;
    public SceneObject goRollEffect { get; set; } = null!;
    public AudioSource Sound { get; set; } = null!;

    protected override TurnEvent Turn => Events.mRouletteEvent;

    public void OnClickStart(SceneObject button)
    {
        if (IsBusy)
            return;
        IsBusy = true;
        Events.SendRollRoulette(OnReceiveRollRoulette, Roulette_Init);
    }

    public void OnClickStop(SceneObject button) => isStopPressed = goBtnStop.IsDisabled = true;

    protected override void Show() => Roulette_Init();
    protected override void ShowEnd() => goBtnStart.IsDisabled = true;

    void OnReceiveRollRoulette(Reply reply)
    {
        if (IsGranted(reply))
            StartRoutine(Spin(reply.Read<Result_3021>().data.point));
        else
            Roulette_Init();
    }

    IEnumerator Spin(int point)
    {
        // The last spin may have left it true, which would end Run before the wheel moves.
        isStopPressed = false;
        goBtnStart.IsDisabled = true;
        goRollEffect.SetActive(true);
        Sound.Play();
        yield return Run();
        goBtnStop.IsDisabled = true;
        // The middle of the sector: point 1 gives 18 degrees, point 10 gives 342.
        yield return Brake((point - 0.5f) * Sector);
        Sound.Stop();
        goRollEffect.SetActive(false);
        yield return Wait.Seconds(EndTime);
        Events.SendRouletteResult(point, OnReceiveRouletteResult, Roulette_Init);
    }

    /// <summary>Until the player stops it, or for long enough.</summary>
    IEnumerator Run()
    {
        var (speed, fullTime) = (0f, 0f);
        while (fullTime < LongestRun && !isStopPressed)
        {
            speed = MathF.Min(speed + SpeedUp * GameTime.Delta, MaxSpeed);
            // The exact comparison holds because Min returns MaxSpeed itself. Stop is shown only
            // from here on, so Brake can count on starting at full speed.
            if (speed == MaxSpeed)
                fullTime += GameTime.Delta;
            goBtnStart.Object.SetActive(speed < MaxSpeed);
            goBtnStop.Object.SetActive(speed == MaxSpeed);
            SetAngle(angle - speed * GameTime.Delta, speed / MaxSpeed);
            yield return null;
        }
    }

    /// <summary>A little softer than it could, so that it rests at the goal.</summary>
    IEnumerator Brake(float goal)
    {
        var from = angle;
        var way = MaxSpeed * MaxSpeed / (2 * Braking);
        // Adds less than one turn so that the way ends on the goal. From 100 to a goal of 18, 5000
        // becomes 5122, and 100 - 5122 = -5022 is 18 after full turns are taken off.
        way += Positive(from - way - goal);
        var (time, end) = (0f, 2 * way / MaxSpeed);
        while (time < end)
        {
            yield return null;
            time = MathF.Min(time + GameTime.Delta, end);
            // Speed falls evenly from MaxSpeed to 0. At time = end the distance is MaxSpeed * end
            // / 2, which is exactly way.
            SetAngle(from - MaxSpeed * time * (1 - time / (2 * end)), 1 - time / end);
        }
    }

    void OnReceiveRouletteResult(Reply reply)
    {
        if (!IsGranted(reply))
        {
            Roulette_Init();
            return;
        }
        var result = reply.Read<Result_3022>().data;
        Turn.Play(result.myCount, result.myFinish);
        StartRoutine(End(Turn.PrizeAt(result.point)));
    }

    IEnumerator End((int Id, int Count) prize)
    {
        yield return HandOver(new(0, BodyY + SectorHeight), prize);
        Roulette_Init();
    }

    /// <summary>Ready for a spin, whatever became of the last one.</summary>
    void Roulette_Init()
    {
        IsBusy = false;
        // Leaves the wheel where it came to rest and applies the angle to the picture.
        SetAngle(angle, 0);
        Sound.Stop();
        goRollEffect.SetActive(false);
        goBtnStop.Object.SetActive(false);
        goBtnStop.IsDisabled = false;
        goBtnStart.Object.SetActive(true);
        goBtnStart.IsDisabled = Turn.Turns <= 0;
        goBtnStart.Caption().Text = $"{Texts.GetRivalRoulette(1)} × {Turn.Turns}";
        ShowCounts($"{Turn.finishCount}");
    }

    void SetAngle(float degrees, float speed)
    {
        angle = Positive(degrees);
        Texture_body.Object.LocalAngles = new(0, 0, angle);
        (Sound.Volume, Sound.Pitch) = (SettingData.Instance.soundVolume * speed, 0.5f + speed);
    }

    /// <summary>
    /// Brings an angle into 0 to 360, negative ones too: -30 becomes 330, where the % operator
    /// would keep -30.
    /// </summary>
    static float Positive(float degrees) => degrees - 360 * MathF.Floor(degrees / 360);
}
