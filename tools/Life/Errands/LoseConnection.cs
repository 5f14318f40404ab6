namespace Quenmara.Tools;

/// <summary>The cable is out for a while, and the player fights on until the game notices.</summary>
sealed class LoseConnection(Person person, Road road) : Errand(person)
{
    const double Seconds = 90;

    public override void Do()
    {
        double end = person.Now + Seconds;
        road.accident = (arrive, _) => person.Now > end ? arrive() : throw new HttpRequestException("the cable was pulled");
        new FightDuels(person, most: 1).Do();
        person.Wait(Seconds);
        person.GoHome();
    }
}
