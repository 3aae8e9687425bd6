using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

// Where the guide stands beside what it speaks of.
public sealed partial class TutorialPanel
{
    readonly record struct Box(Vector2 Center, Vector2 Size)
    {
        public float Shares(Box other)
        {
            var shared = Vector2.Clamp((Size + other.Size) / 2 - Vector2.Abs(Center - other.Center), default, Vector2.Min(Size, other.Size));
            return shared.X * shared.Y;
        }
    }

    const float Gap = 14, HandHeight = 70, PlaceStep = 10;

    /// <summary>Larger pictures are the ground on which others lie.</summary>
    const float LargestContent = 250;

    /// <summary>How far its face or its words reach below the guide's place.</summary>
    float GuideDepth => MathF.Max(Face.Height / 2 - Face.Object.LocalPosition.Y, Bubble.Height / 2 - Bubble.Object.LocalPosition.Y);

    /// <summary>How far the bubble reaches above it, or the picture over the bubble.</summary>
    float GuideHeight(int content)
    {
        var highest = content < 0 ? Bubble : Contents[content].Get<Widget>()!;
        return highest.Object.LocalPosition.Y + highest.Height / 2;
    }

    float GuideY(TUTO_Action step, Widget? target, Box lit, bool isFight) => target switch
    {
        null when isFight => BelowGauges - GuideHeight(-1),
        // what matters most on a page stands at its top
        null when UiTree.OpenPanels.Count > 0 => GuideDepth + Gap - Screen.Height / 2,
        null => step.IsClear || step.IsOpen ? OutOfTheWay : AboveMiddle,
        _ when step.IsPress => LeastHidden(target, lit),
        _ when lit.Center.Y > 0 => lit.Center.Y - lit.Size.Y / 2 - Gap - GuideHeight(step.Content),
        _ => lit.Center.Y + lit.Size.Y / 2 + Gap + GuideDepth,
    };

    /// <summary>Where the guide hides the fewest words and pictures of the window in which something is to be pressed; of equal places the nearest.</summary>
    float LeastHidden(Widget target, Box lit)
    {
        var window = target.HomeWindow();
        var content = UiTree.Shown.Where(widget => widget.HomeWindow() == window).Select(Content).Where(static box => box.Size.Y > 0).ToArray();
        var (low, high) = (lit.Center.Y - lit.Size.Y / 2 - HandHeight, lit.Center.Y + lit.Size.Y / 2);
        var (best, least) = (AboveMiddle, float.MaxValue);
        for (var y = GuideDepth - Screen.Height / 2; y + GuideHeight(-1) < Screen.Height / 2; y += PlaceStep)
        {
            if (y - GuideDepth < high && y + GuideHeight(-1) > low)
                continue;
            var (bubble, face) = (Part(Bubble, y), Part(Face, y));
            var hidden = MathF.Abs(y - lit.Center.Y) + content.Sum(box => box.Shares(bubble) + box.Shares(face));
            if (hidden < least)
                (best, least) = (y, hidden);
        }
        return best;
    }

    static Box Part(Widget part, float y) => new(new(part.Object.LocalPosition.X, part.Object.LocalPosition.Y + y), new(part.Width, part.Height));

    static Box Content(Widget widget) => new(Vector2.Transform(default, widget.Place), widget.Place.M11 * widget switch
    {
        Label label => label.Measure(),
        ModelView => new(widget.Width, widget.Height),
        Sprite when widget.Width < LargestContent => new(widget.Width, widget.Height),
        _ => default,
    });
}
