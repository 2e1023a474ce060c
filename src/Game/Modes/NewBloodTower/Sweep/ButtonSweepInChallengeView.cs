namespace Vitrail.Modes;

/// <summary>The sweep button of the challenge selection, which sweeps the floor below the highest one.</summary>
public sealed class ButtonSweepInChallengeView : View
{
    [Inject]
    private MainCharacterData Hero { get; set; }

    public void OnShowChallengeModePopup() =>
        this.WaitUntilFinshRegister(() =>
            Get<ButtonSweepView>()!.SetTargetRaidFloor(Math.Max(1, NewBloodTowerUtils.GetHighestBloodTower(Hero).FloorId - 1))
        );
}
