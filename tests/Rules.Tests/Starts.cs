/// <summary>
/// Holds one empty test, which passes whenever it is run.
/// </summary>
public class RulesStarts { [Fact] public void Runs() { } }
