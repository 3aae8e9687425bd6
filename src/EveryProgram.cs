using System.Globalization;
using System.Runtime.CompilerServices;

namespace Ostrelle;

/// <summary>What each program does before its first line, the tests' too.</summary>
static class EveryProgram
{
    /// <summary>Numbers and dates are written in one way on all machines. The machine's language stays known: a new player begins in it.</summary>
    [ModuleInitializer]
    public static void WriteAlike() => CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
}
