/*
 * Checks which fault, if any, is reported for a name: lengths of 2 and 10 pass, 1 and 11 fail.
 */
using Ostrelle.Game;
using Xunit;

namespace Ostrelle.Tests;

public sealed class NicknameTest
{
    /// <summary>
    /// The empty entry among the bad words must match nothing, or "Me" would fail.
    /// </summary>
    [Theory]
    [InlineData("", "InputNick")]
    [InlineData("M", "ErrorNick")]
    [InlineData("Me", null)]
    [InlineData("Abcdefghij", null)]
    [InlineData("Abcdefghijk", "ErrorNick")]
    [InlineData("하늘이", null)]
    [InlineData("ㅎㅎ", "SpecialNick")]
    [InlineData("two words", "SpecialNick")]
    [InlineData("🐟🐟", "SpecialNick")]
    [InlineData("SoRudeToo", "BadNick")]
    public void The_first_fault_of_a_name_is_told(string name, string? fault) =>
        Assert.Equal(fault, NicknameRules.Fault(name, ["", "rude"]));
}
