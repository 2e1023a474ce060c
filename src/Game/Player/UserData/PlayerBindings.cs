namespace Vitrail.Player;

public static class PlayerBindings
{
    /// <summary>From now on every scene is given this player and the current hero.</summary>
    public static void BindPlayer(this InjectionBinder binder, UserData userData)
    {
        binder.BindShared(userData);
        binder.BindShared(userData, EntryContextInjectionName.GameLoop);
        binder.BindShared(userData.GetCurrentCharacter()!);
    }

    /// <summary>Binds the player that stands in while no game is open. It is never saved.</summary>
    public static void BindPlaceholderPlayer(this InjectionBinder binder, ConfigManager configManager)
    {
        var now = TimeUtils.CurrentTimeInSecond();
        var userData = new UserData { creationTime = now };
        userData.AddNewChar(new(groupId: 1, subId: 1, now, new(configManager)));
        binder.BindPlayer(userData);
    }

    /// <summary>Binds a new player who has only this hero; for developer scenes and tools.</summary>
    public static void BindUnsavedPlayer(this InjectionBinder binder, MainCharacterData hero)
    {
        var player = new UserData();
        player.AddNewChar(hero);
        player.SetSelectCharacter(hero.createId);
        binder.BindPlayer(player);
    }
}
