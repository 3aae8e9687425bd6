using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Swims about in the tank. It always turns towards some place, never stops, and shows its side but for the moment of a turn.</summary>
public sealed class AquariumFish : Component
{
    const float Speed = 46, Agility = 1.1f, Steepest = 0.5f, TurnTime = 0.45f, Tilt = 25;
    const float ShortWay = 4, LongWay = 9;
    const float Side = 230, Top = 320, Bottom = 150, WideBottom = -420, Depth = 70;

    AquaMgr tank = null!;
    ModelView body = null!;
    Vector3 place, target, heading;
    float timeLeft;

    /// <summary>From -1, left, to 1, right.</summary>
    float side;

    public static AquariumFish MakeAquaFish(AquaMgr tank, int fishID)
    {
        var species = GlobalData.Instance().GetFishLoadPathFromID(fishID)!;
        return Packaged.Make(() =>
        {
            var root = new SceneObject("AquaFish");
            var fish = root.Add<AquariumFish>();
            fish.body = root.Add<ModelView>();
            fish.body.SetSize(190, 120);
            (fish.body.Model, fish.body.IsAlive) = (species.prefabPath, true);
            fish.tank = tank;
            return root;
        }, tank.Object).Get<AquariumFish>()!;
    }

    public override void Start()
    {
        place = GetPos();
        SetTargetPos();
        heading = Vector3.Normalize(target - place);
        Show();
    }

    public override void Update()
    {
        timeLeft -= GameTime.Delta;
        if (timeLeft <= 0)
            SetTargetPos();
        heading = Vector3.Normalize(Vector3.Lerp(heading, Vector3.Normalize(target - place), GameTime.Delta * Agility));
        place += heading * new Vector3(1, Steepest, 1) * Speed * GameTime.Delta;
        Show();
    }

    /// <summary>Across the tank.</summary>
    void SetTargetPos()
    {
        (target, timeLeft) = (GetPos(), ExtRandom.Range(ShortWay, LongWay));
        if (target.X * place.X > 0)
            target.X = -target.X;
    }

    Vector3 GetPos() => new(ExtRandom.Range(-Side, Side), ExtRandom.Range(tank.IsWide ? WideBottom : Bottom, Top), ExtRandom.Range(-Depth, Depth));

    /// <summary>Farther ones are smaller. The models look to the left.</summary>
    void Show()
    {
        Object.LocalPosition = new(place.X, place.Y, 0);
        Object.LocalScale = new Vector3(1 - place.Z / Depth * 0.3f) with { Z = 1 };
        side = Math.Clamp(side + MathF.Sign(heading.X) * GameTime.Delta * 2 / TurnTime, -1, 1);
        body.Rotation = new(0, 90 + 90 * side, -MathF.Asin(heading.Y) * Tilt);
    }
}
