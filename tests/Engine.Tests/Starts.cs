/// <summary>
/// Holds a single empty test, which passes as soon as the test assembly runs.
/// </summary>
public class EngineStarts { [Fact] public void Runs() { } }
