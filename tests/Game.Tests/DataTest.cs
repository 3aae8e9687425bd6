/*
 * Runs DataLint over the game's data twice over: once as shipped, where it must find nothing, and
 * once for each of a row of deliberate faults, where it must find the fault. The second test
 * proves that the silence of the first means something. Each fault is made in a temporary copy of
 * the data folder, so the shipped files stay as they are.
 */
using Ostrelle.Engine;
using Ostrelle.Game;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>The tables and texts that the game ships are complete and agree with each other.</summary>
public class DataTest
{
    static readonly string Data = Path.Combine(Packaged.Folder, "Data");

    [Fact]
    public void Shipped_data_is_sound()
    {
        var problems = DataLint.Check(Data);
        // The joined problems are the message of the failure, so one run shows the whole list and
        // not just its length.
        Assert.True(problems.Count == 0, string.Join("\n", problems));
    }

    /// <summary>
    /// Each row holds the file without its extension, the text to look for, what replaces it and
    /// the full line expected from the lint. The file at fault may be another than the one changed:
    /// a new name in FishName/De makes the text in MainQuest/Desc/De wrong.
    /// </summary>
    [Theory]
    [InlineData("ItemData/Rod", "\"ROD_101\", 300, 100]", "\"ROD_101\"]", "ItemData/Rod.json, 101: needs 12 values")]
    [InlineData("ItemData/Line", "\"202\": [2,", "\"202\": [1,", "ItemData/Line.json, 201 and 202: share the index 1")]
    [InlineData("ItemData/Fish", "\"FS_007\"", "\"FS_7\"", "ItemData/Fish.json, 7: has the model FS_7, and its own is FS_007")]
    [InlineData("Art/FishModels", "\"7\": {", "\"999\": {", "Art/FishModels.json, Fish.7: is missing, so this fish would have no look")]
    [InlineData("Art/GearModels", "\"ROD_107\"", "\"ROD_999\"", "Art/GearModels.json, ROD_107: is missing, so this gear would have no look")]
    [InlineData("ItemData/Fish", ", 101, 0]", ", 102, 0]", "ItemData/Fish.json: has no ordinary fish for map 101, so nothing would bite there")]
    [InlineData("Server/MainQuest", "1002, \"mapNum\": 101", "1002, \"mapNum\": 102", "Server/MainQuest.json, 1002: lies on another water than the land around it, which RoadLand tells")]
    [InlineData("Server/AlbumQuest", "{\"fId\": 7,", "{\"fId\": 999,", "Server/AlbumQuest.json, 7: is missing, so the album would keep this fish dark")]
    [InlineData("UI_SystemFont/En", "\"IconName_9\"", "\"IconName_8\"", "UI_SystemFont/En.json, IconName_9: is missing")]
    [InlineData("Popup/En", "for # coins", "for coins", "Popup/En.json, 10: lacks #, which the game fills in")]
    [InlineData("Popup/Fr", "\"5\":", "\"05\":", "Popup/Fr.json, 5: is missing")]
    [InlineData("Tip/Fr", "{ContestStage}", "{ContestStep}", "Tip/Fr.json, Normal[23]: names a number that no rule has")]
    [InlineData("RodName/Ja", "葦の子", " ", "RodName/Ja.json, 101[0]: is empty")]
    [InlineData("FishName/De", "Karausche", "Giebel", "MainQuest/Desc/De.json, 1205: doesn't name the fish, Giebel; delete it in every language, and ./drive 'stagetexts assets/Data' writes it anew")]
    public void Faults_are_named_by_file_and_entry(string file, string text, string broken, string problem)
    {
        var copy = Directory.CreateTempSubdirectory("ostrelle").FullName;
        try
        {
            // All the JSON files are copied, not just the one to be changed, because the lint
            // compares files with each other and would report the others as missing.
            foreach (var path in Directory.GetFiles(Data, "*.json", SearchOption.AllDirectories))
            {
                // The subfolders must be kept, since the lint names a file by its path relative to
                // the folder.
                var target = Path.Combine(copy, Path.GetRelativePath(Data, path));
                Directory.CreateDirectory(Path.GetDirectoryName(target)!);
                File.Copy(path, target);
            }
            var changed = Path.Combine(copy, $"{file}.json");
            // Replace changes every occurrence and does nothing when the text isn't there. A row
            // that no longer fits the data therefore fails below, because its problem isn't
            // reported.
            File.WriteAllText(changed, File.ReadAllText(changed).Replace(text, broken));

            // Asks for the exact line among others, because one change can cause several problems:
            // "05" in place of "5" is both a missing entry and one without English text.
            Assert.Contains(problem, DataLint.Check(copy));
        }
        finally
        {
            // In a finally block, so that the copy goes even when the assertion fails.
            Directory.Delete(copy, true);
        }
    }
}
