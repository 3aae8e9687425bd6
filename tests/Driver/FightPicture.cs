/*
 * Builds a still scene by hand, without the game's round, and saves one picture of it. The way of
 * drawing is chosen first, then the place is built to its end, and then camera, fish, rod, line
 * and splash are set up. The order matters: the line needs the posed fish and the held rod, and
 * the splash is placed from the fish. At the end the roots are destroyed.
 */
using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Driver;

/// <summary>A staged jump: place, rod, hand and fish together, to judge how they suit each other.</summary>
static class FightPicture
{
    public static void Write(Stage stage, Words words)
    {
        // The words are taken in this order, and what is left is searched for "calm" and "light"
        // anywhere in it.
        var (file, map, fish, rod) = (words.Next("a file"), (int)words.Number("map"), words.Next("a fish"), words.Next("a rod"));
        var options = words.HasMore ? words.Rest() : "";
        var calm = options.Contains("calm");
        _ = stage.Window;
        Scenes.Clear();
        WorldView.Choose(light: options.Contains("light"));
        Places.Of(map).Free(); // it may stand for the other way of drawing
        // The build goes on one step with each MoveNext, so it is driven here until it has no more
        // steps; the pause leaves time to other threads.
        for (var building = Places.Build(map); building.MoveNext();)
            Thread.Sleep(1);

        var camera = new SceneObject("camera") { LocalPosition = new(0, 1.5f, 1.5f) };
        // From a height of 1.5 and over a depth of 8.5, the calm view looks down about 10 degrees
        // and the other about 15.
        camera.LookAt(new(0, calm ? 0.05f : -0.72f, -7));
        camera.Add<Camera>().FieldOfView = calm ? 60 : 54;
        var place = new SceneObject("place");
        place.Add<LandscapeView>().Landscape = Places.Of(map);

        var jump = new SceneObject("fish") { LocalPosition = new(1.25f, 0.10f, -4.4f), LocalScale = new(1.55f), LocalAngles = new(0, 180, -35) };
        var shown = jump.Add<ModelRenderer>();
        (shown.Model, shown.Spine) = (fish, new());
        shown.Spine.Swim(1.0f, 0, 0);
        var held = new SceneObject("rod").Add<HeldRod>();
        held.Rod = rod;
        held.Hold(calm ? 0 : 1, calm ? 0.16f : 0.92f, jump.Position);

        var line = new SceneObject("line").Add<LineRenderer3D>();
        // The spine gives a point in the fish's own space; the world matrix adds its place, size
        // and tilt. It is read after Swim has posed the spine.
        var mouth = Vector3.Transform(shown.Spine.At(0.02f), jump.World);
        // The middle point lies 0.02 below the straight way from tip to mouth, so the line sags a
        // little.
        line.SetPoints([held.Tip, Vector3.Lerp(held.Tip, mouth, 0.5f) - new Vector3(0, 0.02f, 0), mouth], 16);
        // Beside and below the fish: X is 1.25 - 0.95 = 0.30 and Z stays -4.4. Splash and rings
        // share this point.
        var water = jump.Position with { X = jump.Position.X - 0.95f, Y = -1.2f };
        var splash = WaterSplash.Make("splash", 0.5f);
        splash.LocalPosition = water;
        place.Get<LandscapeView>()!.AddRings(water, 1.8f);

        stage.Run(0.3f);
        stage.Shoot(file);
        foreach (var root in (SceneObject[])[camera, place, jump, held.Object, line.Object, splash])
            Objects.Destroy(root);
    }
}
