/*
 * Passes whenever the test project builds and its runner works.
 */
using Xunit;

namespace Ostrelle.Tests;
public class Smoke { [Fact] public void Starts() => Assert.Equal(4, 2 + 2); }
