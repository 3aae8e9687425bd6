/*
 * Asks the server for a player's gear and shows it as up to four tiles in a popup. ShowUserEquip
 * sends the request and creates the window only when the reply arrives; Show then keeps the name
 * and user index and builds the tiles. Those two fields are what OnClickAqua later uses to open
 * the right aquarium. The close button and the back key both destroy the window.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>What another player fishes with: rod, line, lure and reel, and the way to their aquarium.</summary>
public sealed class Friend_Equip : Component, IBackKey
{
    const float TileWidth = 252, TileHeight = 226;

    string nickName = "";
    int viewUserIndex;

    [Template("Assets/AB_Prefab/Popup2/Friend_Equip")]
    static SceneObject Build()
    {
        var window = Ui.Window("Friend_Equip", 572, 720);
        var view = window.Add<Friend_Equip>();
        window.CloseButton("181_xBtn", view.OnClickClose);
        window.Button("BTN_Aqua", "", (0, -300), ButtonSkins.Blue, 260, 64, "icon/aquarium").Says(static texts => texts.GetAquarium()).Pressed = view.OnClickAqua;
        return window;
    }

    /// <summary>The window comes with the answer, so it is never seen empty.</summary>
    public static void ShowUserEquip(string nickName, int viewUserIndex) => Server.Ask(Hub, 7304, new Json_7304 { viewUserIndex = viewUserIndex }, reply =>
    {
        // Checked when the reply arrives, not when the request is sent: if two requests are under
        // way, the first reply opens the window and the second is dropped while it is still open.
        if (Living<Friend_Equip>.One is null)
            AssetBundleMgr.LoadABPrefab("Assets/AB_Prefab/Popup2/", "Friend_Equip", Hub.UI_Root_prefab_Popup).Get<Friend_Equip>()!
                .Show(nickName, viewUserIndex, reply.Read<Result_7304>().data);
    });

    public void OnClickClose(SceneObject button) => Objects.Destroy(Object);

    public void OnClickAqua(SceneObject button)
    {
        // The popup closes first, then the aquarium opens: the player's own, or the other one by
        // name and index.
        OnClickClose(button);
        if (PersonCard.IsPlayer(viewUserIndex))
            AquariumUI.OpenAquarium();
        else
            AquariumUI.OpenUserAquarium(nickName, viewUserIndex);
    }

    public bool CheckBackKey()
    {
        Objects.Destroy(Object);
        return true;
    }

    void Show(string name, int user, Result_7304.Result_7304_Data gear)
    {
        (nickName, viewUserIndex) = (name, user);
        Object.Title().Text = name;
        var inventory = Player.Instance.inventory;
        Packaged.Make(() =>
        {
            var tiles = new SceneObject("Gear");
            // Each kind of gear has a fixed place. If the lookup gives null, its tile is left out
            // and the others stay where they are.
            if (inventory.GetRodDataFromID(gear.rodID) is { } rod)
                Tile(tiles, 0, GearCard.Of(rod), gear.rodLv);
            if (inventory.GetLineDataFromID(gear.lineID) is { } line)
                Tile(tiles, 1, GearCard.Of(line), gear.lineLv);
            // Level 0 means that no level is written after the name.
            if (inventory.GetLureDataFromID(gear.lureID) is { } lure)
                Tile(tiles, 2, GearCard.Of(lure), 0);
            // Reels are not looked up in the inventory: the card is made from the id and the
            // reel's name, with 0 stars, so no stars are drawn. Ids below FirstReel get no tile.
            if (gear.reelID >= GearRules.FirstReel)
                Tile(tiles, 3, new(gear.reelID, "", Texts.getReelName(gear.reelID), 0), 0);
            return tiles;
        }, Object);
    }

    static void Tile(SceneObject tiles, int place, GearCard gear, int level)
    {
        // Two columns, filled row by row. Place 0 is at (-130, 138); place 3 is in column 1 and
        // row 1, so at (0.5 × 260, 138 - 234) = (130, -96). The division place / 2 must stay a
        // whole-number one.
        var tile = tiles.Group($"Tile_{place}", ((place % 2 - 0.5f) * (TileWidth + 8), 138 - place / 2 * (TileHeight + 8)));
        tile.Card("Card", default, TileWidth, TileHeight);
        tile.Sprite("Water", "showcase/sea", (0, 34), TileWidth - 16, 138);
        GearCard.ShowGear(tile, gear.Id, gear.Model, (0, 34), TileWidth - 20, 132);
        var name = level > 0 ? $"{gear.Name} · {PersonCard.LevelText(level)}" : gear.Name;
        tile.Label("Name", name, (0, -58), TextStyles.Body, TileWidth - 24);
        if (gear.Stars > 0)
            tile.Stars("Stars", (0, -86), 20).Show(gear.Stars);
    }
}

public sealed partial class VeskUI_Popup_Control
{
    public void ShowFriendEquip(string nickName, int viewUserIndex) => Friend_Equip.ShowUserEquip(nickName, viewUserIndex);
}
