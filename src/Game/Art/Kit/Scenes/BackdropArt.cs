/*
 * Paints the scenery of the maps and the title on a picture 640 units wide and 960 high. Lobby and
 * Title stretch it to the target through Screen, while Card cuts a strip from its middle. Lobby
 * and Card use a view image if there is one and otherwise let Land paint the place, as Title does.
 * Land works from back to front and hands one seeded Random to its steps, so a map looks the same
 * at each repaint, but an added random call shifts all that follows it.
 */
using Ostrelle.Engine;
using SkiaSharp;

namespace Ostrelle.Game.Art;

/// <summary>Painted landscapes behind the title and the lobby, and as small pictures of the maps.</summary>
static class BackdropArt
{
    /// <summary>
    /// Width is that of the picture, not of the target. Softness is the blur of the lobby's view;
    /// cards pass 0 and stay sharp.
    /// </summary>
    const float Width = 640, Softness = 1.6f;

    /// <summary>Where the small pictures have their middle in a view of the place itself.</summary>
    const float ViewMiddle = 350;

    static readonly Color Deep = Color.Hex("1E7F68");

    /// <summary>The whole height of the lobby, with room for the bear in the quiet middle. It is soft, so that what lies on it is read.</summary>
    public static void Lobby(SKCanvas canvas, float width, float height, int map) => Screen(canvas, width, height, () =>
    {
        // The image is disposed when this drawing ends, so nothing may hold on to it afterwards.
        using var view = Postcards.Of(map);
        if (view is null)
            Land(canvas, Place.Of(map), 420, 960, map, rays: false);
        else
            View(canvas, view, Softness);
    });

    public static void Title(SKCanvas canvas, float width, float height) => Screen(canvas, width, height, () =>
    {
        Land(canvas, Place.Title, 560, 960, 3, rays: true);
        Scenery.Boat(canvas, 334, 722, 171);
    });

    /// <summary>A postcard of the map, with round corners.</summary>
    public static void Card(SKCanvas canvas, float width, float height, int map)
    {
        var card = Shape.Box(0, 0, width, height, MathF.Min(14, height * 0.16f));
        canvas.Inside(card, () =>
        {
            // The larger ratio makes the strip of 640 by 420 cover the card, and what is left over
            // is cut. A card of 336 by 336 gets 0.8, which shows 420 of the 640 units across.
            var scale = MathF.Max(width / Width, height / 420);
            canvas.Save();
            canvas.Translate((width - Width * scale) / 2, height / 2);
            canvas.Scale(scale);
            using var view = Postcards.Of(map);
            // Comes after the scale, so it counts in picture units and brings this height to the
            // card's middle. At most 210 units show above and below it: 220 to 640 of a painted
            // place, 140 to 560 of a view.
            canvas.Translate(0, view is null ? -430 : -ViewMiddle);
            if (view is null)
                Land(canvas, Place.Of(map), 420, 960, map, rays: false);
            else
                View(canvas, view, 0);
            canvas.Restore();
        });
        // An inset of 1 with a stroke of 2 keeps the white line wholly inside the card. It is
        // drawn after the picture, which would cover it otherwise.
        canvas.Line(Shape.Box(1, 1, width - 2, height - 2, MathF.Min(13, height * 0.16f)), Color.White.WithAlpha(0.55f), 2);
    }

    static void View(SKCanvas canvas, SKImage view, float softness)
    {
        // Without softness the filter is null and the image is drawn plainly. Clamp repeats the
        // border pixels, so the blur does not fade out at the edges.
        using var lens = softness > 0 ? SKImageFilter.CreateBlur(softness, softness, SKShaderTileMode.Clamp) : null;
        using var paint = new SKPaint { ImageFilter = lens };
        canvas.DrawImage(view, SKRect.Create(Width, 960), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), paint);
    }

    static void Screen(SKCanvas canvas, float width, float height, Action draw)
    {
        canvas.Save();
        canvas.Scale(width / Width, height / 960);
        // Set after the scale, so it counts in picture units. Shores and hills run past the sides,
        // some to -20 or 660, and are cut here.
        canvas.ClipRect(new(0, 0, Width, 960));
        draw();
        canvas.Restore();
    }

    static void Land(SKCanvas canvas, Place place, float horizon, float height, int seed, bool rays)
    {
        var random = new Random(seed);
        Sky(canvas, place, horizon, random, rays);
        FarLand(canvas, place, horizon);
        // The last value is where the sun or moon stands and must match the x chosen in Sky, or
        // the glitter would lie beside it.
        Water(canvas, place, horizon, height, random, rays ? 190 : 392);
        canvas.Save();
        // From here on zero is the horizon, so both shores keep their shape whether it lies at 420
        // or at 560.
        canvas.Translate(0, horizon);
        Left(canvas, place);
        Right(canvas, place);
        canvas.Restore();
        // Comes last, so that it floats in front of the land. A place without a falling colour has
        // none.
        if (place.Falling is { } falling)
            Drift(canvas, falling, falling == Place.Firefly, horizon, height, random);
    }

    static void Sky(SKCanvas canvas, Place place, float horizon, Random random, bool rays)
    {
        var (top, low) = (place.SkyTop, place.SkyLow);
        // By day the middle colour is drawn halfway to a light blue; at night that share is 0 and
        // it stays a mix of the two sky colours. The 2 extra units go under the water and prevent
        // a seam.
        canvas.Fill(Shape.Box(0, 0, Width, horizon + 2), Painting.Across(0, 0, 0, horizon, top, Color.Mix(Color.Mix(top, low, 0.42f), Color.Hex("9FDDF2"), place.Night ? 0 : 0.5f), low));
        // The title has its sun low on the left, and the maps have theirs higher up. With the
        // horizon at 420 that is y 215.
        var (x, y, r) = rays ? (190f, horizon - 70, 40f) : (392f, horizon - 205, 34f);
        // Stars stay 90 units above the horizon and come before the moon, which covers those
        // behind it. By day no random numbers are taken here, so night also changes the pattern of
        // the water for the same seed.
        if (place.Night)
            for (var i = 0; i < 70; i++)
                canvas.Fill(Shape.Circle(random.NextSingle() * Width, random.NextSingle() * (horizon - 90), 0.5f + random.NextSingle() * 1.3f), Color.White.WithAlpha(0.3f + 0.6f * random.NextSingle()));
        // Fourteen wedges stand about 26 degrees apart and are some 7 degrees wide each. They are
        // drawn around zero, turned, and only then moved to the sun.
        if (rays)
            for (var i = 0; i < 14; i++)
                canvas.Fill(Shape.Polygon(0, 0, 900, -58, 900, 58).Turned(i * 360f / 14 + 7).Moved(x, y), Color.White.WithAlpha(0.09f));
        var light = place.Night ? Color.Hex("DDE6FF") : Color.Hex("F6F8D4");
        canvas.Glow(x, y, r * 5.4f, light.WithAlpha(place.Night ? 0.34f : 0.56f), place.Night);
        canvas.Fill(Shape.Circle(x, y, r), place.Night ? Color.Hex("F3F5FF") : Color.Hex("FFFAE6"));
        // The spots are fixed in units and fit within the moon's radius of 34; a much smaller moon
        // would not hold them.
        if (place.Night)
            canvas.Fill(Shape.Circle(x - 9, y - 8, 6).Plus(Shape.Circle(x + 12, y + 5, 8)).Plus(Shape.Circle(x - 6, y + 14, 4)), Color.Hex("D5DCF4"));
        // Night mixes the white of the clouds strongly with the upper sky colour, so they turn
        // dark rather than glow.
        var (cloudTop, cloudLow) = (Color.Mix(Color.White, top, place.Night ? 0.62f : 0), Color.Mix(Color.White, top, place.Night ? 0.85f : 0.28f));
        foreach (var (cx, cy, size) in new[] { (108f, 202f, 124f), (536f, 158f, 104f), (328f, 118f, 64f), (14f, 108f, 96f) })
            Scenery.Cloud(canvas, cx, horizon - cy, size, cloudTop.WithAlpha(0.95f), cloudLow.WithAlpha(place.Night ? 0.5f : 0.75f));
        foreach (var (gx, gy) in new[] { (214f, 180f), (282f, 169f), (250f, 152f) })
            if (!place.Night)
                Scenery.Gull(canvas, gx, horizon - gy, 11);
    }

    static void FarLand(SKCanvas canvas, Place place, float horizon)
    {
        var (far, near, low) = (place.Far, place.Near, place.SkyLow);
        canvas.Save();
        canvas.Translate(0, horizon);
        // Either the two ranges or the soft hills form the far layer; the near ridge below goes in
        // front of both. The outlines end 2 units under the horizon, where the water covers them.
        if (place.Peaks)
        {
            // The snow path repeats the summits of its range, such as 40,-150 and 118,-132. Move a
            // summit in both strings, or the cap comes off.
            Peaks(canvas, "M-10,2L-10,-96L40,-150L84,-104L118,-132L196,-28L250,-58L330,2Z",
                "M40,-150L76,-112L66,-104L54,-114L42,-100L28,-112L16,-102L5,-112ZM118,-132L142,-100L130,-104L120,-94L108,-106L94,-112Z", far, low);
            Peaks(canvas, "M300,2L390,-66L430,-44L520,-158L566,-112L600,-138L650,-80L650,2Z",
                "M520,-158L562,-116L548,-108L534,-118L520,-102L504,-114L487,-116ZM600,-138L626,-108L612,-112L600,-100L586,-112L570,-115Z", far, low);
        }
        else
            canvas.Fill(Shape.Svg("M-10,2L-10,-70C40,-80,90,-72,130,-66C180,-62,215,-20,250,-8C300,-2,320,-48,352,-48C400,-48,420,-20,450,-34C480,-52,500,-94,514,-94C560,-94,580,-40,650,-36L650,2Z"), far, Color.Mix(far, low, 0.45f));
        canvas.Fill(Shape.Svg("M-10,2L-10,-26C60,-34,120,-30,180,-22C220,-20,240,-52,268,-52C310,-52,330,-8,356,-6C390,-6,396,-20,420,-18C460,-14,480,-4,500,-12C530,-40,560,-50,600,-44L650,-40L650,2Z"), near, Color.Mix(near, low, 0.3f));
        canvas.Restore();
    }

    static void Peaks(SKCanvas canvas, string range, string snow, Color color, Color low)
    {
        canvas.Fill(Shape.Svg(range), color, Color.Mix(color, low, 0.5f));
        canvas.Fill(Shape.Svg(snow), Color.White.WithAlpha(0.88f));
    }

    static void Water(SKCanvas canvas, Place place, float horizon, float height, Random random, float sunX)
    {
        canvas.Fill(Shape.Box(0, horizon, Width, height - horizon), Painting.Across(0, horizon, 0, height, place.WaterTop, place.WaterMid, Color.Mix(place.WaterMid, place.WaterDeep, 0.5f), place.WaterDeep));
        for (var i = 0; i < 120; i++)
        {
            // The power pulls the values towards 0, which is the horizon, so glints are denser
            // there: 0.5 becomes about 0.38.
            var depth = MathF.Pow(random.NextSingle(), 1.4f);
            var underSun = i % 5 < 3;
            // Three of five glints lie under the light, in a band that widens from 60 units at the
            // horizon to 380 at the front. The rest are spread over the full width.
            var x = underSun ? sunX + (random.NextSingle() - 0.5f) * (60 + 320 * depth) : random.NextSingle() * Width;
            var (y, size) = (horizon + 8 + depth * (height - horizon - 20), 4 + 10 * depth);
            // The arc is scaled before it is stroked, so the line's width is set by depth alone,
            // from 1.2 to 3.3. Near glints are larger but fainter.
            canvas.Line(Shape.Svg("M-1,0Q0,-0.36,1,0").Scaled(size).Moved(x, y), Color.White.WithAlpha((underSun ? 0.52f : 0.28f) * (1 - 0.62f * depth)), 1.2f + 2.1f * depth);
        }
    }

    static void Left(SKCanvas canvas, Place place)
    {
        var (grass, shore, leaf) = (place.Grass, place.Shore, place.Leaf);
        canvas.Line(Shape.Svg("M-20,44Q140,50,246,22"), Color.White.WithAlpha(0.75f), 3.4f);
        canvas.Line(Shape.Svg("M-20,35Q130,40,240,16"), shore, 7.5f);
        canvas.Fill(Shape.Svg("M-10,-70C30,-78,80,-66,150,-38C190,-20,212,4,238,14C180,28,90,36,-10,34Z"), grass, Color.Mix(grass, Deep, 0.42f));
        // Three trees stand behind the landmark, and the two in the later call stand in front of
        // it.
        Trees(canvas, place.Grove, leaf, (18, -50, 44), (58, -60, 36), (100, -40, 40));
        Mark(canvas, place.Left, place.Night, 76, 0);
        Trees(canvas, place.Grove, leaf, (6, 8, 46), (152, 5, 34));
    }

    static void Right(SKCanvas canvas, Place place)
    {
        var (grass, shore, leaf) = (place.Grass, place.Shore, place.Leaf);
        // Volcano and lighthouse come before the grass, which hides their feet. The other
        // landmarks stand on the land and are painted after the trees.
        if (place.Right == Landmark.Volcano)
            Volcano(canvas, place.Night);
        if (place.Right == Landmark.Lighthouse)
            Scenery.Lighthouse(canvas, 520, -50, 132, place.Night);
        canvas.Line(Shape.Svg("M426,18Q520,38,660,36"), Color.White.WithAlpha(0.75f), 3.4f);
        canvas.Fill(Shape.Svg("M436,14C470,-20,490,-50,540,-58C580,-68,620,-70,650,-70L650,20Z"), grass, Color.Mix(grass, Deep, 0.34f));
        canvas.Fill(Shape.Svg("M436,14C446,2,456,-10,470,-10C480,-10,480,-4,500,0C560,12,610,8,650,8L650,30C560,34,480,26,436,14Z"), shore.Darker(0.12f), shore.Darker(0.3f));
        Trees(canvas, place.Grove, leaf, (560, -44, 40), (626, -50, 44), (596, -18, 36));
        if (place.Right is not (Landmark.Volcano or Landmark.Lighthouse))
            Mark(canvas, place.Right, place.Night, 556, -2);
    }

    static void Trees(SKCanvas canvas, Grove grove, Color leaf, params (float X, float Y, float Height)[] places)
    {
        foreach (var (x, y, height) in places)
            if (grove == Grove.Palm)
                Scenery.Palm(canvas, x, y, height * 1.75f, leaf, x % 4 < 2 ? 9 : -7);
            else if (grove == Grove.Round)
                Scenery.RoundTree(canvas, x, y, height, leaf);
            else
                Scenery.Pine(canvas, x, y, height * 1.35f, leaf, grove == Grove.SnowPine);
    }

    static void Mark(SKCanvas canvas, Landmark mark, bool night, float x, float y)
    {
        // Landmarks without a case draw nothing here; Right paints the volcano and the lighthouse
        // itself.
        switch (mark)
        {
            case Landmark.Houses:
                Scenery.House(canvas, x - 42, y - 18, 34, Palette.Coral, night);
                Scenery.House(canvas, x + 4, y - 10, 37, Color.Hex("3F94CF"), night);
                Scenery.House(canvas, x + 48, y - 4, 31, Palette.Sun, night);
                break;
            case Landmark.Hut:
                Scenery.House(canvas, x, y - 8, 44, Color.Hex("D99A4E"), night);
                break;
            case Landmark.Bridge:
                Scenery.Bridge(canvas, x - 92, y + 26);
                break;
            case Landmark.Ruin:
                Scenery.Ruin(canvas, x, y);
                break;
            case Landmark.Iceberg:
                Scenery.Iceberg(canvas, x - 70, y + 62, 1.1f);
                // The offset reaches across the water: from the right shore's 556 the second
                // iceberg goes to 156.
                Scenery.Iceberg(canvas, x - 400, y + 88, 0.7f);
                break;
        }
    }

    static void Volcano(SKCanvas canvas, bool night)
    {
        var cone = Shape.Svg("M400,4C450,-30,490,-110,520,-146L560,-146C590,-110,610,-60,660,-20L660,4Z");
        // Glow and smoke go behind the cone, and the oval of the crater comes last, over its cut
        // top.
        canvas.Glow(540, -150, 90, Color.Hex("FF8A3D").WithAlpha(night ? 0.75f : 0.55f), true);
        Scenery.Cloud(canvas, 552, -166, 90, Color.Hex("9C8AA0").WithAlpha(0.75f), Color.Hex("FFB489").WithAlpha(0.7f));
        canvas.Fill(cone, Color.Hex("7A5566"), Color.Hex("A67A7C"));
        canvas.Inside(cone, () =>
        {
            // The shade runs past the slope on purpose of its straight edges, and Inside cuts it
            // to the cone.
            canvas.Fill(Shape.Polygon(548, -150, 670, -150, 670, 10, 580, 10), Color.Hex("3A2448").WithAlpha(0.28f));
            canvas.Line(Shape.Svg("M536,-148Q530,-110,540,-84Q548,-60,536,-34M548,-148Q560,-116,556,-96"), Color.Hex("FF7A3D"), 6);
            canvas.Line(Shape.Svg("M536,-148Q530,-110,540,-84Q548,-60,536,-34"), Color.Hex("FFD25A"), 2.2f);
        });
        canvas.Fill(Shape.Oval(540, -146, 20, 4.5f), Color.Hex("FFB347"));
    }

    /// <summary>Petals, leaves, snow; fireflies in the nights that have nothing else.</summary>
    static void Drift(SKCanvas canvas, Color color, bool glowing, float horizon, float height, Random random)
    {
        for (var i = 0; i < 34; i++)
        {
            // Heights run from 260 above the horizon to 100 above the lower end, which is 160 to
            // 860 in the lobby.
            var (x, y, size) = (random.NextSingle() * Width, horizon - 260 + random.NextSingle() * (height - horizon + 160), 1.6f + 2.6f * random.NextSingle());
            if (glowing)
                canvas.Glow(x, y, size * 4, color.WithAlpha(0.5f), true);
            // Fireflies and pure white flakes are round, and any other colour gives ovals at a
            // random turn. The test is for exactly Color.White, so a slightly tinted snow would
            // fall as leaves.
            canvas.Fill((glowing || color == Color.White ? Shape.Circle(0, 0, size * 0.7f) : Shape.Oval(0, 0, size * 1.5f, size * 0.8f).Turned(random.Next(180))).Moved(x, y), color.WithAlpha(0.85f));
        }
    }
}
