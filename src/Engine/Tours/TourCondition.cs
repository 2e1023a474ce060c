/*
 * Checks one fact about the running game for the tour steps that wait or expect. A step asks
 * IsTrue, possibly once per frame, and throws the result of Failure when the answer stays wrong.
 * The subclasses supply the question and the wording of what was there instead, which is looked up
 * only when the message is built.
 */
namespace Vitrail.Engine;

/// <summary>A condition that a tour checks.</summary>
internal abstract class TourCondition(string wanted)
{
    protected string Expected { get; } = wanted;

    protected abstract string What { get; }

    /// <summary>What there is instead, for the message.</summary>
    protected abstract string Actual { get; }

    public abstract bool IsTrue(TourStage stage);

    /// <summary>
    /// Needs the same flag that the step compared with IsTrue: absence fails because the thing
    /// exists, so Actual is left out.
    /// </summary>
    public TourException Failure(bool isAbsence) =>
        new(isAbsence ? $"expected no {What} \"{Expected}\", but there is one" : $"expected {What} \"{Expected}\", but there is {Actual}");
}

internal sealed class SceneCondition(string name) : TourCondition(name)
{
    protected override string What => "scene";
    protected override string Actual => $"\"{Scenes.ActiveName}\"";

    public override bool IsTrue(TourStage stage) => Scenes.IsOpen(Expected);
}

internal sealed class ObjectCondition(string name) : TourCondition(name)
{
    protected override string What => "something called";
    protected override string Actual => TourQueries.Names(Expected);

    public override bool IsTrue(TourStage stage) => TourQueries.Find(Expected) != null;
}

internal sealed class LabelCondition(string text) : TourCondition(text)
{
    protected override string What => "text";

    protected override string Actual
    {
        get
        {
            // Caps the message at 40 different texts.
            var texts = TourQueries.Texts.Distinct().Take(40).ToArray();
            return texts.Length == 0 ? "nothing to read" : string.Join(", ", texts.Select(text => $"\"{text}\""));
        }
    }

    /// <summary>
    /// One shown text that contains the wording as written or one of its translations is enough;
    /// case counts.
    /// </summary>
    public override bool IsTrue(TourStage stage) =>
        stage
            .Translate(Expected)
            .Prepend(Expected)
            .Any(wording => TourQueries.Texts.Any(text => text.Contains(wording, StringComparison.Ordinal)));
}
