using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>What stands on and over the water in the fishing scene.</summary>
static class WaterScene
{
    public static void Build()
    {
        new SceneObject("MapManager").Add<MapManager>();
        var rig = new SceneObject("CameraManager").Add<CameraManager>();
        rig.battleResultCamera = new("BattleResultCamera");
        rig.battleResultCamera.SetActive(false);

        var tip = new SceneObject("RodEdge") { LocalPosition = new(0, 0.3f, -1.2f) };
        var lure = new SceneObject("Lure") { LocalPosition = new(0, -1.2f, -10) };
        BuildRod(tip, lure);
        BuildLure(tip, lure);
        BuildLine(tip);
        new SceneObject("Fish_Preview").Add<Fish_Preview>();
        new SceneObject("LiftAniManager").Add<LiftAniManager>();
        BuildParticles(lure);
    }

    static void BuildRod(SceneObject tip, SceneObject lure)
    {
        var holder = new SceneObject("Rod");
        var rod = holder.Add<RodManager>();
        rod.rodEdge = tip;
        rod.rodControl = holder.Add<RodControl>();
        rod.rodControl.lurePos = lure;
    }

    static void BuildLure(SceneObject tip, SceneObject holder)
    {
        var lure = holder.Add<LureManager>();
        lure.lureCon = holder.Add<lureControl>();
        lure.lureCon.rodEdge = tip;
    }

    static void BuildLine(SceneObject tip)
    {
        var line = new SceneObject("FishLineManager").Add<FishLineManager>();
        line.rodEdge = tip;
        line.linePoint = new("LinePoint", line.Object);
    }

    static void BuildParticles(SceneObject lure)
    {
        var particles = new SceneObject("ParticleManager").Add<ParticleManager>();
        (particles.basic, particles.lureFalll, particles.fishBite) = (Slot("basic"), Slot("lureFalll"), Slot("fishBite"));
        (particles.catchFish, particles.fishBattle) = (Slot("catchFish"), Slot("particle-H_"));
        (particles.fishJumpParticle, particles.fishJumpStartParticle) = (Splash("fishJump"), Splash("fishJumpStart"));

        ParticleControl Slot(string effect)
        {
            var slot = new SceneObject(effect, particles.Object).Add<ParticleControl>();
            (slot.particlePrefab, slot.pos) = (effect, lure);
            return slot;
        }

        ParticleControl_FishJump Splash(string name) => new SceneObject(name, particles.Object).Add<ParticleControl_FishJump>();
    }
}
