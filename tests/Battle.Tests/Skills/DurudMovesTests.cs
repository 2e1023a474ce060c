/*
 * Plays Durud's attack chains from input scripts and compares the hits and the final effect with
 * fixed numbers. Each row gives the fighting style, the starting distance and the script, and gets
 * a fresh Sparring that is disposed after the row.
 */
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

/// <summary>Durud's shipped attacks, played by the real state machines.</summary>
public sealed class DurudMovesTests : IDisposable
{
    private readonly Sparring sparring = new();

    public void Dispose() => sparring.Dispose();

    /// <summary>
    /// Sums such as 5 + 3 split the hits between the opening part of the script and the part that
    /// follows it. The effect has to be still running when the script ends, so the closing waits
    /// must be long enough for the last hit but not outlast its modifier.
    /// </summary>
    [Theory]
    [InlineData(1, 2.2f, "mash*42", 5, ModifierType.Launcher)]
    [InlineData(2, 3.2f, "mash*46", 4, ModifierType.Blast)]
    [InlineData(3, 2.8f, "mash*50", 3, ModifierType.Knockdown)]
    [InlineData(1, 2.2f, "mash*42 wait*2 jump wait*7 mash*22 wait*6", 5 + 3, ModifierType.Knockdown)]
    [InlineData(3, 5.5f, "dash wait*4 attack wait*13 jump wait*6 mash*28 wait*8", 1 + 3, ModifierType.Knockdown)]
    [InlineData(1, 1.8f, "attack*14 wait*26", 1 + 2, ModifierType.Stun)]
    [InlineData(2, 1.8f, "attack*14 wait*22", 1 + 2, ModifierType.Blast)]
    [InlineData(3, 1.8f, "attack*16 wait*22", 1 + 1, ModifierType.Stun)]
    public void Every_hit_of_a_chain_lands_and_the_last_has_its_effect(
        int style,
        float distance,
        string script,
        int hits,
        ModifierType effect
    )
    {
        sparring.SetUp(new(new("2_1"), new("1100_1")) { Distance = distance, Style = style });
        sparring.Play(script);

        // Errors come first, since a broken skill would otherwise show up just as a wrong number
        // of hits.
        Assert.Empty(sparring.Errors);
        Assert.Equal(hits, sparring.Hits.Count);
        Assert.NotNull(sparring.Victim.FindOngoingModifierOfType(effect));
    }
}
