namespace Ostrelle.Driver;

/// <summary>The words behind a step's name.</summary>
sealed class Words(string[] words)
{
    int next;

    public bool HasMore => next < words.Length;

    public string Next(string what) => HasMore ? words[next++] : throw new StepFailed($"{what} is missing");

    public float Number(string what) => float.TryParse(Next(what), out var number)
        ? number
        : throw new StepFailed($"{what} is no number");

    public string Rest()
    {
        var rest = string.Join(' ', words[next..]);
        next = words.Length;
        return rest;
    }

    /// <summary>The "within S" at the end of a step, 120 s if unsaid.</summary>
    public float Within()
    {
        if (!HasMore)
            return 120;
        return Next("within") == "within" ? Number("seconds") : throw new StepFailed($"'{words[next - 1]}' is not understood");
    }
}
