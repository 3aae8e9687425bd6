/*
 * Builds the road as a hidden layer around one scroll view. Land and stages go into two groups,
 * both cut into pieces at the same heights. The points, their heights and the finished group end
 * up in the fields that the panel's other road methods read.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class SelectMapPanel
{
    const int RoadLayer = 2;

    /// <summary>The road comes from somewhere, and the first stage doesn't lie under the buttons.</summary>
    const float BeforeFirstStage = 190;

    void BuildRoad(SceneObject panel)
    {
        var root = MainScene.Layer(panel, "Road", RoadLayer);
        var scroll = root.Scroll<RoadScroll>("RoadScroll", default, Screen.Width, Screen.Height);
        mRoadPoint = new RoadPoint[MAX_STAGE];
        mPointPosition = [.. Enumerable.Range(0, MAX_STAGE).Select(stage => RoadArt.Stage(stage).Y)];
        (scroll.Foot, scroll.Head) = (-BeforeFirstStage, mPointPosition[^1] + Screen.Height / 2);
        var land = scroll.Object.Group("Land");
        var stages = scroll.Object.Group("Stages").Add<Panel>().Object;
        // Piece -1 has land but no stages, so the land of piece n is child n + 1 of its group, and
        // PaintLandAround counts on that.
        for (var number = -1; number * RoadArt.StagesInPiece < MAX_STAGE; number++)
        {
            var (first, foot) = (Math.Max(number, 0) * RoadArt.StagesInPiece, number * RoadArt.PieceHeight);
            Piece(land, foot, 60).Sprite("Land", $"road/{number}", (0, RoadArt.PieceHeight / 2), RoadArt.Width, RoadArt.PieceHeight);
            if (number < 0)
                continue;
            // The piece already stands at its foot, so the foot is taken off each stage's height
            // below.
            var piece = Piece(stages, foot, 0);
            for (var stage = first; stage < Math.Min(first + RoadArt.StagesInPiece, MAX_STAGE); stage++)
                mRoadPoint[stage] = RoadPoint.Build(piece, stage, (RoadArt.Stage(stage).X - Screen.Width / 2, mPointPosition[stage] - foot));
        }
        root.SetActive(false);
        roadGrp = new() { root = root, mapBg = land, goStageGrp = stages, scrollView = scroll, next = RoadNext.Build(stages) };
    }

    static SceneObject Piece(SceneObject parent, float foot, float margin)
    {
        var view = parent.Group("Piece", (0, foot)).Add<CheckRoadPatternView>();
        (view.Container, view.Height, view.Margin) = (view.Object.Group("Container"), RoadArt.PieceHeight, margin);
        return view.Container;
    }
}
