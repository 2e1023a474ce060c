/*
 * Answers yes-or-no questions about the game from its present state, without needing a stage. A
 * caller evaluates IsTrue and, if the answer is not the wanted one, throws what Failure returns.
 * Each subclass pairs its lookup with the words for the message, and Found is evaluated only when
 * something is missing.
 */
namespace Vitrail.Engine;

/// <summary>A question that a tour asks of the game.</summary>
internal abstract class TourTest(string wanted)
{
    protected string Wanted { get; } = wanted;

    protected abstract string What { get; }

    /// <summary>What there is instead, for the message.</summary>
    protected abstract string Found { get; }

    public abstract bool IsTrue();

    /// <summary>
    /// The flag says that absence was wanted; the message then has nothing to list.
    /// </summary>
    public TourFailure Failure(bool isAbsence) =>
        new(isAbsence ? $"expected no {What} \"{Wanted}\", but there is one" : $"expected {What} \"{Wanted}\", but there is {Found}");
}

internal sealed class SceneTest(string name) : TourTest(name)
{
    protected override string What => "scene";
    protected override string Found => $"\"{Scenes.ActiveName}\"";

    public override bool IsTrue() => Scenes.IsOpen(Wanted);
}

internal sealed class ObjectTest(string name) : TourTest(name)
{
    protected override string What => "something called";
    protected override string Found => TourSight.Names(Wanted);

    public override bool IsTrue() => TourSight.Find(Wanted) != null;
}

internal sealed class LabelTest(string text) : TourTest(text)
{
    protected override string What => "text";

    protected override string Found
    {
        get
        {
            // Repeated texts count once, and the list ends after 40.
            var texts = TourSight.Texts.Distinct().Take(40).ToArray();
            return texts.Length == 0 ? "nothing to read" : string.Join(", ", texts.Select(text => $"\"{text}\""));
        }
    }

    /// <summary>
    /// A part of a shown text suffices, in exactly this case.
    /// </summary>
    public override bool IsTrue() => TourSight.Texts.Any(text => text.Contains(Wanted, StringComparison.Ordinal));
}
