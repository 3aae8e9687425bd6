/*
 * Searches the compiled methods of the game for calls to the text methods with a fixed number in
 * front, then asks for each of those texts. Texts holds the methods to look for, AskedBy walks
 * through the bytes of one method, and NumberBefore reads the argument.
 */
using System.Reflection;
using Ostrelle.Game;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>Each text that the code names by its number is there. The numbers are read out of the compiled game.</summary>
public sealed class TextTest : NetTest
{
    const BindingFlags All = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static | BindingFlags.DeclaredOnly;

    /// <summary>Instructions: calls, and what gives them a number, in one byte or with the number behind it.</summary>
    const byte Call = 0x28, CallVirtual = 0x6F, Zero = 0x16, Eight = 0x1E, Number = 0x1F, LargeNumber = 0x20;

    /// <summary>
    /// Keyed by metadata token, which is what a call within the same assembly carries behind its
    /// instruction.
    /// </summary>
    static readonly Dictionary<int, MethodInfo> Texts = new[] { typeof(UI_SystemFont), typeof(PopupManager) }.SelectMany(static book => book.GetMethods(All))
        .Where(static method => method.ReturnType == typeof(string) && method.GetParameters() is [{ ParameterType: var number }] && number == typeof(int))
        .ToDictionary(static method => method.MetadataToken);

    [Fact]
    public void Every_text_that_the_code_asks_for_is_there()
    {
        var asked = typeof(UI_SystemFont).Assembly.GetTypes().SelectMany(static type => type.GetMethods(All)).SelectMany(AskedBy).Distinct().ToArray();
        // Without this, a search that finds nothing would pass.
        Assert.True(asked.Length > 300);
        Assert.Empty(asked.Where(static ask => Read(ask.Text, ask.Number) == "").Select(static ask => $"{ask.Text.Name}({ask.Number})"));
    }

    static string? Read(MethodInfo text, int number) =>
        (string?)text.Invoke(text.DeclaringType == typeof(PopupManager) ? PopupManager.Instance : VeskUI_Control.instance.m_UI_SystemFont, [number]);

    static IEnumerable<(MethodInfo Text, int Number)> AskedBy(MethodInfo method)
    {
        // Five empty bytes in front let NumberBefore look back from the first instruction. A
        // method without a body gives nothing else.
        byte[] code = [.. new byte[5], .. method.GetMethodBody()?.GetILAsByteArray() ?? []];
        for (var i = 5; i + 4 < code.Length; i++)
            if (code[i] is Call or CallVirtual && Texts.TryGetValue(BitConverter.ToInt32(code, i + 1), out var text) && NumberBefore(code, i) is { } number)
                yield return (text, number);
    }

    /// <summary>
    /// Tries the longest form first. Small numbers are part of the instruction: 0x19 - 0x16 = 3. A
    /// number worked out at run time gives null, and that call is left out.
    /// </summary>
    static int? NumberBefore(byte[] code, int call) =>
        code[call - 5] == LargeNumber ? BitConverter.ToInt32(code, call - 4)
        : code[call - 2] == Number ? code[call - 1]
        : code[call - 1] is >= Zero and <= Eight ? code[call - 1] - Zero
        : null;
}
