using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Cards side by side. One of them always comes to rest in the middle; its neighbours look in, paler, from both sides.</summary>
public sealed class CardRow : ScrollView
{
    public const float Pitch = 372;

    /// <summary>Ticks that a flick would still carry the cards.</summary>
    const float Glide = 14;

    /// <summary>Where the cards are going, and what of a notch the wheel has turned.</summary>
    int aim;
    float turned;

    public CardRow() => (MovesHorizontally, MovesVertically) = (true, false);

    /// <summary>The card nearest to the middle.</summary>
    public int Nearest => PlaceAt(Object.LocalPosition.X);

    /// <summary>How far that card is from the middle.</summary>
    public float Offset => Object.LocalPosition.X + Nearest * Pitch;

    public override (Vector2 Low, Vector2 High) Bounds =>
        (-ClipSize / 2, new(Math.Max(Object.Children.Count - 1, 0) * Pitch + ClipSize.X / 2, ClipSize.Y / 2));

    public override void MoveRelative(Vector2 way)
    {
        base.MoveRelative(way);
        ShowNear();
    }

    public void GoTo(int place)
    {
        aim = Math.Clamp(place, 0, Math.Max(Object.Children.Count - 1, 0));
        SpringTo(Target(aim));
    }

    /// <summary>So many cards on from where they are going already.</summary>
    public void Step(int cards) => GoTo(aim + cards);

    /// <summary>Without a way there.</summary>
    public void JumpTo(int place)
    {
        StopMoving();
        aim = place;
        MoveRelative(new(Target(place).X - Object.LocalPosition.X, 0));
    }

    protected override void OnReleased(Vector2 speed) => GoTo(PlaceAt(Object.LocalPosition.X + speed.X * Glide));

    /// <summary>A card for each notch, also for those that come while the cards still move.</summary>
    protected override void Roll(float turns)
    {
        turned += turns;
        var notches = (int)turned;
        turned -= notches;
        if (notches != 0)
            Step(-notches);
    }

    /// <summary>Only cards that can be seen are there at all.</summary>
    void ShowNear()
    {
        for (var i = 0; i < Object.Children.Count; i++)
        {
            var distance = MathF.Abs(Object.LocalPosition.X + i * Pitch) / Pitch;
            var card = Object.Children[i];
            card.SetActive(distance < 1.5f);
            card.Get<Widget>()!.Alpha = 1 - 0.4f * Math.Min(distance, 1);
            // a neighbour's name would be cut at the row's edge
            foreach (var part in card.Children)
                if (part.Widget is Label name)
                    name.Alpha = 1 - Math.Min(2 * distance, 1);
        }
    }

    Vector3 Target(int place) => Object.LocalPosition with { X = -Pitch * Math.Clamp(place, 0, Math.Max(Object.Children.Count - 1, 0)) };
    int PlaceAt(float x) => Math.Clamp((int)MathF.Round(-x / Pitch), 0, Math.Max(Object.Children.Count - 1, 0));
}
