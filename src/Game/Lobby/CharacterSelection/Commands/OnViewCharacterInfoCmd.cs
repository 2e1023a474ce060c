/*
 * Reports a viewed hero to the metrics: Character comes from the signal, while Hero is the
 * injected hero data.
 */
namespace Vitrail.Lobby;

public sealed class OnViewCharacterInfoSignal : Signal<Character>;

public sealed class OnViewCharacterInfoCmd : Command
{
    [Inject]
    private Character Character { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    public override void Execute() => Metrics.Coreloop.SendTapHero(Hero, Character.ToInt());
}
