namespace Quenmara.Tools;

/// <summary>One thing that a player does at the game. It begins at the hub.</summary>
abstract class Errand(Person person)
{
    protected readonly Person person = person;

    protected Main Hub => person.Hub;

    public abstract void Do();
}
