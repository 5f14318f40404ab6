public class GameStarts { [Fact] public void Runs() { } }
