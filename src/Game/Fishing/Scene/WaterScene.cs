/*
 * Builds the objects of the fishing scene and wires their components to each other by hand. The
 * rod's tip comes first and the lure's holder second, because the later helpers are given one or
 * both of them. Each helper creates its object, adds the components and then fills their reference
 * fields, so a component cannot rely on those fields while it is being added.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>What stands on and over the water in the fishing scene. Rod and line are drawn after the camera has moved, so they come after it.</summary>
static class WaterScene
{
    public static void Build()
    {
        new SceneObject("MapManager").Add<MapManager>();
        var tip = new SceneObject("RodEdge") { LocalPosition = new(0, 0.9f, -1.6f) };
        var lure = BuildLure(tip);
        BuildCamera(lure);
        BuildRod(tip, lure);
        // The inner call runs first, so the line exists before the fish that keeps its renderer.
        BuildFish(BuildLine(tip, lure), lure);
        BuildParticles(lure);
        LiftStage.Build();
    }

    static SceneObject BuildLure(SceneObject tip)
    {
        var holder = new SceneObject("Lure") { LocalPosition = tip.LocalPosition, Layer = LiftedCatch.TackleLayer };
        // lureControl takes this ClipPlayer in Created without a null check, so it has to be on
        // the holder before that runs.
        holder.Add<ClipPlayer>();
        var lure = holder.Add<LureManager>();
        lure.lureCon = holder.Add<lureControl>();
        lure.lureCon.rodEdge = tip;
        return holder;
    }

    static void BuildCamera(SceneObject lure)
    {
        var rig = new SceneObject("CameraManager");
        rig.Add<ClipPlayer>();
        var follow = rig.Add<FollowCamera>();
        follow.targetTransform = lure;
        var manager = rig.Add<CameraManager>();
        manager.followCamera = follow;
        manager.battleResultCamera = new("BattleResultCamera") { LocalPosition = new(0, 1.5f, 1.5f), LocalAngles = new(4, 180, 0) };
        // The layer mask clears only the tackle layer's bit, so what sits on that layer, such as
        // the line, is left out of this camera's picture.
        var eye = manager.battleResultCamera.Add<Camera>();
        (eye.FieldOfView, eye.SoftLandscape, eye.Layers) = (50, true, ~(1u << LiftedCatch.TackleLayer));
        manager.battleResultCamera.SetActive(false);
    }

    static void BuildRod(SceneObject tip, SceneObject lure)
    {
        var holder = new SceneObject("Rod") { Layer = LiftedCatch.TackleLayer };
        var rod = holder.Add<RodManager>();
        // RodManager loads the rod's model under the stance in Start and poses it in LateUpdate,
        // so it must be set before either runs.
        rod.stance = new("Stance", holder);
        rod.rodEdge = tip;
        rod.rodControl = holder.Add<RodControl>();
        rod.rodControl.lurePos = lure;
    }

    static FishLineRender BuildLine(SceneObject tip, SceneObject lure)
    {
        var line = new SceneObject("FishLineManager") { Layer = LiftedCatch.TackleLayer }.Add<FishLineManager>();
        line.rodEdge = tip;
        line.linePoint = new("LinePoint", line.Object);
        var drawn = line.Object.Add<FishLineRender>();
        drawn.lineSpot = [tip, line.linePoint, lure];
        return drawn;
    }

    static void BuildFish(FishLineRender line, SceneObject lure)
    {
        var fish = new SceneObject("Fish_Preview").Add<Fish_Preview>();
        (fish._fishLineRender, fish.Lure) = (line, lure);
    }

    static void BuildParticles(SceneObject lure)
    {
        var effects = new SceneObject("ParticleManager") { Layer = LiftedCatch.TackleLayer }.Add<ParticleManager>();
        (effects.basic, effects.bite, effects.lureFalll) = (Slot("basic"), Slot("bite"), Slot("lureFalll"));
        (effects.catchFish, effects.fishBattle) = (Slot("catchFish"), Slot(ParticleControl.FightEffect));
        (effects.fishJumpParticle, effects.fishJumpStartParticle) =
            (WaterEffects.JumpSplash("fishJump", effects.Object), WaterEffects.JumpSplash("fishJumpStart", effects.Object));

        // Uses effects as parent, so it can be called only once that is assigned; the string
        // serves as object name and prefab name alike.
        ParticleControl Slot(string effect)
        {
            var slot = new SceneObject(effect, effects.Object).Add<ParticleControl>();
            (slot.particlePrefab, slot.pos) = (effect, lure);
            return slot;
        }
    }
}
