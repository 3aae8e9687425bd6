using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Swims about in the tank. It always turns towards some place, and never stops.</summary>
public sealed class AquariumFish : Component
{
    const float Patience = 3, Speed = 46, Agility = 1.1f, Steepest = 0.5f;
    const float Side = 230, Top = 320, Bottom = 150, WideBottom = -420, Depth = 70;

    AquaMgr tank = null!;
    ModelView body = null!;
    Vector3 place, target, heading;
    float totalTime;

    public static AquariumFish Make(AquaMgr tank, int fishID)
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
        totalTime += GameTime.Delta;
        if (totalTime >= Patience)
            SetTargetPos();
        heading = Vector3.Normalize(Vector3.Lerp(heading, Vector3.Normalize(target - place), GameTime.Delta * Agility));
        place += heading * new Vector3(1, Steepest, 1) * Speed * GameTime.Delta;
        Show();
    }

    void SetTargetPos() => (target, totalTime) = (GetPos(), 0);

    Vector3 GetPos() => new(ExtRandom.Range(-Side, Side), ExtRandom.Range(tank.IsWide ? WideBottom : Bottom, Top), ExtRandom.Range(-Depth, Depth));

    /// <summary>Farther ones are smaller. The models look backwards along z.</summary>
    void Show()
    {
        Object.LocalPosition = new(place.X, place.Y, 0);
        Object.LocalScale = new Vector3(1 - place.Z / Depth * 0.3f) with { Z = 1 };
        body.Rotation = new(MathF.Asin(heading.Y) * 57.3f * Steepest / 2, MathF.Atan2(heading.X, heading.Z) * 57.3f + 180, 0);
    }
}
