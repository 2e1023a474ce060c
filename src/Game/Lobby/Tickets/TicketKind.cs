namespace Vitrail.Lobby;

/// <summary>The counters of the resource bar, from left to right.</summary>
public enum TicketKind
{
    WingToken,
    AeonOculus,
    AeonNectar,
    Stamina,
    Vantle,
    BossKey,
    BloodTower,
    ArenaTag,
    ArenaCoin,
    EssenceAtk,
    EssenceDef,
    EssenceHp,
    CatalystAtk,
    CatalystDef,
    CatalystHp,
    GoldenCard,
    Blood,
    Soul,
    RecurringEventSpin,
    RecurringEventToken,
}
