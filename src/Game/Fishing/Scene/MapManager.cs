using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Takes over the map that is loaded beside the fishing scene.</summary>
public sealed partial class MapManager : Component
{
    public static MapManager? Instance => Living<MapManager>.One;

    public MapSetting? mapSetting;

    /// <summary>The map is taken over.</summary>
    public bool begin;

    public override void Start() => Look();

    public override void Update()
    {
        if (!begin)
            Look();
    }

    /// <summary>The result covers the water, and hides what nobody sees.</summary>
    public void ShowMap(bool on)
    {
        foreach (var part in mapSetting!.Object.Children)
            part.SetActive(on);
    }

    void Look()
    {
        if (Scenes.FindByTag("MapObject") is not { } map)
            return;
        map.SetParent(Object, keepWorldPlace: true);
        mapSetting = map.Get<MapSetting>()!;
        GameData.Instance.SetMapData(mapSetting.mapIndex);
        if (BattleUI.Instance is { } screen)
            screen.castSpot = mapSetting.castSpot;
        begin = true;
    }
}
