namespace Vitrail.Player;

// What the hero in play gains and spends. Prices have been checked before: see CheckAndConsumeResourcesSignal.

public sealed class AddBloodSignal : Signal<int, AddReason>;

public sealed class AddSoulSignal : Signal<int, AddReason>;

public sealed class AddArenaCoinSignal : Signal<int, AddReason>;

public sealed class AddNectarSignal : Signal<int, AddReason>;

public sealed class AddAeonOculusSignal : Signal<int, AddReason>;

public sealed class ConsumeBloodSignal : Signal<int, ConsumeReason>;

public sealed class ConsumeSoulSignal : Signal<int, ConsumeReason>;

public sealed class ConsumeArenaCoinSignal : Signal<int, ConsumeReason>;

public sealed class ConsumeNectarSignal : Signal<int, ConsumeReason>;

public sealed class ConsumeOculusSignal : Signal<int, ConsumeReason>;

/// <summary>Changes one ledger of the hero.</summary>
/// <param name="saves">Otherwise whoever dispatched the signal asks for a save.</param>
public abstract class ResourceCmd<TReason>(
    Func<MainCharacterData, ResourceData> ledger,
    bool saves,
    Action<ResourceData, int, TReason> change
) : Command
{
    [Inject]
    private int Amount { get; set; }

    [Inject]
    private TReason Reason { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    public override void Execute()
    {
        change(ledger(Hero), Amount, Reason);
        if (saves)
            SaveAndLoadController.Save();
    }
}

public abstract class AddResourceCmd(Func<MainCharacterData, ResourceData> ledger, bool saves = false)
    : ResourceCmd<AddReason>(ledger, saves, (data, amount, reason) => data.Gain(amount, reason));

public abstract class ConsumeResourceCmd(Func<MainCharacterData, ResourceData> ledger, bool saves = false)
    : ResourceCmd<ConsumeReason>(ledger, saves, (data, amount, reason) => data.Spend(amount, reason));

public sealed class AddBloodCmd() : AddResourceCmd(hero => hero.bloodData, saves: true);

public sealed class AddSoulCmd() : AddResourceCmd(hero => hero.soulData);

public sealed class AddArenaCoinCmd() : AddResourceCmd(hero => hero.arenaCoin, saves: true);

public sealed class AddNectarCmd() : AddResourceCmd(hero => hero.nectarData);

public sealed class AddAeonOculusCmd() : AddResourceCmd(hero => hero.oculusData);

public sealed class ConsumeBloodCmd() : ConsumeResourceCmd(hero => hero.bloodData, saves: true);

public sealed class ConsumeSoulCmd() : ConsumeResourceCmd(hero => hero.soulData, saves: true);

public sealed class ConsumeArenaCoinCmd() : ConsumeResourceCmd(hero => hero.arenaCoin, saves: true);

public sealed class ConsumeNectarCmd() : ConsumeResourceCmd(hero => hero.nectarData);

public sealed class ConsumeOculusCmd() : ConsumeResourceCmd(hero => hero.oculusData);
