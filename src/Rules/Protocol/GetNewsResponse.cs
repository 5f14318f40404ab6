namespace Quenmara;

public sealed class GetNewsResponse : ServerResponse
{
    public sealed class NewsEntry
    {
        public uint newsId;
        public string title = "";

        /// <summary>In seconds since the game's first day.</summary>
        public uint dateTime;

        public string text = "";
    }

    public List<NewsEntry> news = [];
}
