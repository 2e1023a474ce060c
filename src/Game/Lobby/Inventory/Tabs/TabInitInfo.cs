namespace Vitrail.Lobby;

/// <summary>One tab of a bar.</summary>
/// <param name="OnClick">Runs whenever the tab is chosen, also when the bar is shown again.</param>
/// <param name="IsLock">Can be seen, but not opened yet.</param>
public sealed record TabInitInfo<T>(T Type, Action<T> OnClick, bool IsLock = false);

/// <summary>Selects which tabs of a bar there are.</summary>
public interface ITabValidator<in T>
{
    bool IsValid(T type);
}
