/*
 * Limits sight by distance only while the check is on: a default instance accepts any distance,
 * and one built with a range also accepts a target exactly at that range.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Battle.AI;

/// <summary>How far a creature sees, if that matters.</summary>
public sealed class ViewRangeValue
{
    [JsonInclude]
    private bool _checkViewRange;

    [JsonInclude]
    private float _viewRange = 100000;

    public ViewRangeValue() { }

    public ViewRangeValue(float viewRange) => (_checkViewRange, _viewRange) = (true, viewRange);

    public float ViewRange => _viewRange;

    public bool IsInViewRange(float distance) => !_checkViewRange || distance <= _viewRange;
}
