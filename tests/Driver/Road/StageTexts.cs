using System.Text.Encodings.Web;
using System.Text.Json;

namespace Ostrelle.Driver;

/// <summary>
/// Describes stages whose fish or grade has changed, in every language. A text is that of another stage of the same kind with the
/// fish's name exchanged, so the words stand in the texts alone: delete those that are out of date, then run this step.
/// </summary>
static class StageTexts
{
    const int FirstRare = 500, FirstBoss = 700;

    static readonly JsonSerializerOptions Plain = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    /// <summary>Stages of one kind are described by the same words.</summary>
    sealed record Kind(bool IsRare, bool IsBoss, int Grade, bool IsCounted);

    sealed record Stage(string Id, string Fish, Kind Kind);

    public static void Write(Driver.Stage game, Words words)
    {
        var data = words.Next("the folder of the tables");
        var stages = Read<JsonElement[]>($"{data}/Server/MainQuest.json").Select(Describe).ToList();
        foreach (var file in Directory.GetFiles($"{data}/MainQuest/Desc").Order())
        {
            var texts = Read<Dictionary<string, string>>(file);
            var fish = Read<Dictionary<string, string>>($"{data}/FishName/{Path.GetFileName(file)}");
            var patterns = stages.Where(stage => texts.GetValueOrDefault(stage.Id)?.Contains(fish[stage.Fish]) == true)
                .GroupBy(stage => stage.Kind, stage => texts[stage.Id].Replace(fish[stage.Fish], "{fish}"))
                .ToDictionary(group => group.Key, group => group.First());
            var missing = stages.Where(stage => !texts.ContainsKey(stage.Id)).ToList();
            foreach (var stage in missing)
                texts[stage.Id] = patterns.TryGetValue(stage.Kind, out var pattern)
                    ? pattern.Replace("{fish}", fish[stage.Fish])
                    : throw new StepFailed($"{file} has no example for stage {stage.Id}: {stage.Kind}");
            var lines = stages.Select(stage => $"  \"{stage.Id}\": {JsonSerializer.Serialize(texts[stage.Id], Plain)}");
            File.WriteAllText(file, $"{{\n{string.Join(",\n", lines)}\n}}\n");
            Console.WriteLine($"{missing.Count} new in {file}");
        }
    }

    static Stage Describe(JsonElement stage)
    {
        var fish = stage.GetProperty("f_id").GetInt32();
        var isCounted = stage.GetProperty("stars").EnumerateArray().Any(star => star.GetProperty("goalCount").GetInt32() > 1);
        return new($"{stage.GetProperty("questID")}", $"{fish}", new(fish >= FirstRare, fish >= FirstBoss, stage.GetProperty("f_grade").GetInt32(), isCounted || fish < FirstRare));
    }

    static T Read<T>(string file) => JsonSerializer.Deserialize<T>(File.ReadAllText(file))!;
}
