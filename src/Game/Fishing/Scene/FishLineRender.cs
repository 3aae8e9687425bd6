using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>
/// Draws a line through three anchors: rod, belly and end. A line has no slack to speak of, so of the belly's pull only a
/// little shows; and as it is light and tight, it trembles when it is jerked.
/// </summary>
public sealed class FishLineRender : Component
{
    const int segments = 20;
    const float LeastMove = 0.005f;

    /// <summary>The belly's share of the line's length, at most.</summary>
    const float Slack = 0.07f;

    /// <summary>The rod's tip, the movable point, and the lure or the fish. What has been put at the last two may disappear.</summary>
    public SceneObject?[] lineSpot = [];

    readonly Vector3[] splinePoints = new Vector3[3];
    SceneObject? lineSpot1, lineSpot2;
    LineRenderer3D line = null!;
    Vector3 belly, pull;

    public override void Created()
    {
        (lineSpot1, lineSpot2) = (lineSpot[1], lineSpot[2]);
        line = Object.Add<LineRenderer3D>();
    }

    /// <summary>The line goes to a fish that jumps, or without one back to the lure.</summary>
    public void Hold(SceneObject? mouth) => (lineSpot[1], lineSpot[2]) = (mouth ?? lineSpot1, mouth ?? lineSpot2);

    public override void LateUpdate()
    {
        lineSpot[1] = lineSpot[1].Alive() ?? lineSpot1;
        lineSpot[2] = lineSpot[2].Alive() ?? lineSpot2;
        if (lineSpot[0] is not { } from || lineSpot[1] is not { } middle || lineSpot[2] is not { } to)
            return;
        var (start, end) = (from.Position, to.Position);
        end.Y = MathF.Max(end.Y, Water.Level); // a diving fish takes the line along, and nobody sees it there
        Tremble(start, middle.Position, end);
        var changed = Store(0, start) | Store(1, (start + end) / 2 + belly) | Store(2, end);
        if (changed)
            line.SetPoints(splinePoints, segments);
    }

    void Tremble(Vector3 from, Vector3 middle, Vector3 to)
    {
        var way = to - from;
        var length = way.Length();
        if (length < 0.01f)
            return;
        way /= length;
        var wanted = middle - (from + to) / 2;
        wanted -= way * Vector3.Dot(wanted, way);
        if (wanted.Length() > length * Slack)
            wanted *= length * Slack / wanted.Length();
        pull += ((wanted - belly) * 900 - pull * 14) * GameTime.Delta;
        belly += pull * GameTime.Delta;
        if (belly.Length() > length * Slack * 1.5f)
            (belly, pull) = (wanted, default);
    }

    bool Store(int spot, Vector3 place)
    {
        if (Vector3.Distance(splinePoints[spot], place) <= LeastMove)
            return false;
        splinePoints[spot] = place;
        return true;
    }
}
