/*
 * Plays up to one arena duel, one climb of a tower floor and one boss fight, each only if its
 * feature is unlocked and a ticket is left. A method that returns early leaves its screen open;
 * CareerRun goes back to the main screen after Visit.
 */
using static Vitrail.Playtest.CareerGame;

namespace Vitrail.Playtest;

/// <summary>A visit to each of the other modes that is open and has a key left.</summary>
internal sealed class Challenges(Player player)
{
    public void Visit()
    {
        if (IsUnlocked(FeatureName.Arena))
            Duel();
        if (IsUnlocked(FeatureName.BloodTower))
            ClimbFloor();
        if (IsUnlocked(FeatureName.BossMode))
            FightBoss();
    }

    private void Duel()
    {
        player.Open<ChallengeModePopup>("btnChallenge");
        player.Press("btnArena");
        // Without a set name, the name dialog is answered first, with a rolled name, before the
        // arena is awaited.
        if (!PlayedHero.FindByKey(ChallengeModePopup.HasSetName, out _))
        {
            player.Press("btn_dice");
            player.Press("btn_confirm");
        }
        player.WaitFor<ArenaPopup>();
        if (NewArenaUtils.Ticket == 0)
            return;
        // An empty list of opponents is refreshed once before the duel button is pressed.
        if (Player.Find("obDuel") == null)
            player.Press("btnRefresh");
        player.Press("obDuel");
        player.Fight();
    }

    private void ClimbFloor()
    {
        player.Open<NewBloodTowerPopup>("btnChallenge", "btnBloodTower");
        if (PlayedHero.newBloodTowerData.ticket == 0)
            return;
        player.Press("btnStart");
        // A won room leads to the next, and the last one to the claim. A loss ends the loop with
        // no button pressed.
        for (var room = 1; player.Fight("buff1").IsWon; room++)
        {
            var isLast = room == NewBloodTowerUtils.LAST_ROOM_OF_FLOOR;
            player.Press(isLast ? "btnClaim" : "btnContinue");
            if (isLast)
                return;
        }
    }

    private void FightBoss()
    {
        player.Open<NewBossModeTrialPopup>("btnChallenge", "btnBossMode");
        if (NewBossModeUtils.CurrentTicket(PlayedHero) == 0)
            return;
        player.Press("btnGo");
        player.Press("btnStart");
        player.Fight();
    }
}
