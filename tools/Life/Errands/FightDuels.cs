namespace Quenmara.Tools;

/// <summary>Fights rivals while there are tickets, as strong ones as can be beaten.</summary>
sealed class FightDuels(Person person, int most) : Errand(person)
{
    public override void Do()
    {
        for (int fights = 0; fights < most && EnterLobby(); fights++)
        {
            ChooseDifficulty((LobbyCombat)person.Screen!);
            if (!person.PressInviting()) return;
            person.memory.OnDuel(person.Game.combatManager.combatResult == CombatManager.CombatResult.Win);
            person.GoHome();
        }
    }

    bool EnterLobby()
    {
        person.Press(Hub.view.combat);
        if (person.Screen is LobbyStory story) person.Press(story.lobbyCombat);
        return person.Screen is LobbyCombat;
    }

    /// <summary>One that is locked can't be pressed: the one before it stays chosen.</summary>
    void ChooseDifficulty(LobbyCombat lobby)
    {
        foreach (var button in lobby.difficultyButtons.Take(person.memory.DuelDifficulty + 1)) person.Press(button);
    }
}
