using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Swims about in the tank. It always turns towards some place, never stops, and shows its side but for the moment of a turn.</summary>
public sealed class AquariumFish : Component
{
    const float Slowest = 36, Fastest = 56, Agility = 1.1f, Steepest = 0.7f, Hurry = 0.01f, Spread = 2.618f, TurnTime = 0.45f, Tilt = 25, Wander = 6;
    const float Side = 260, Top = 335, Bottom = 125, WideBottom = -420, Depth = 70, Near = 20;

    AquaMgr tank = null!;
    ModelView body = null!;
    Vector3 place, target, heading;
    float speed;
    bool isWide;

    /// <summary>From -1, left, to 1, right.</summary>
    float side;

    /// <summary>Its height in the tank, from 0 to 1.</summary>
    public float Lane { get; set; }

    public float Size { get; set; } = 1;

    public static AquariumFish MakeAquaFish(AquaMgr tank, int fishID)
    {
        var species = GlobalData.Instance().GetFishLoadPathFromID(fishID)!;
        return Packaged.Make(() =>
        {
            var root = new SceneObject("AquaFish");
            var fish = root.Add<AquariumFish>();
            fish.body = root.Add<ModelView>();
            fish.body.SetSize(190, 84);
            (fish.body.Model, fish.body.IsAlive, fish.body.IsFine) = (species.prefabPath, true, true);
            fish.tank = tank;
            return root;
        }, tank.Object).Get<AquariumFish>()!;
    }

    public override void Start()
    {
        // neighbours begin far from each other
        (place, speed) = (GetPos() with { X = Side * (2 * (Lane * Spread % 1) - 1) }, ExtRandom.Range(Slowest, Fastest));
        SetTargetPos(ExtRandom.Range(-1f, 1f));
        heading = Vector3.Normalize(target - place);
        Show();
    }

    public override void Update()
    {
        if (MathF.Abs(target.X - place.X) < Near)
            SetTargetPos(-place.X);
        else if (isWide != tank.IsWide)
            SetTargetPos(target.X);
        // who hurries up or down also turns faster, or it would shoot past the glass
        var seconds = GameTime.Delta * (1 + Hurry * MathF.Abs(target.Y - place.Y));
        heading = Vector3.Normalize(Vector3.Lerp(heading, Vector3.Normalize(target - place), seconds * Agility));
        heading.Y = Math.Clamp(heading.Y, -Steepest, Steepest);
        place += heading * speed * seconds;
        place.Z = Math.Clamp(place.Z, -Depth, Depth);
        Show();
    }

    /// <summary>At that end of the tank, so that they don't all turn in the middle.</summary>
    void SetTargetPos(float end) => (target, isWide) = (GetPos() with { X = MathF.CopySign(Side, end) }, tank.IsWide);

    Vector3 GetPos() => new(ExtRandom.Range(-Side, Side),
        float.Lerp(tank.IsWide ? WideBottom : Bottom, Top, Lane) + ExtRandom.Range(-Wander, Wander), ExtRandom.Range(-Depth, Depth));

    /// <summary>Farther ones are smaller. The models look to the left.</summary>
    void Show()
    {
        Object.LocalPosition = new(place.X, place.Y, 0);
        Object.LocalScale = new Vector3(Size * (1 - place.Z / Depth * 0.2f)) with { Z = 1 };
        side = Math.Clamp(side + MathF.Sign(heading.X) * GameTime.Delta * 2 / TurnTime, -1, 1);
        body.Rotation = new(0, 90 + 90 * side, -MathF.Asin(heading.Y) * Tilt);
    }
}
