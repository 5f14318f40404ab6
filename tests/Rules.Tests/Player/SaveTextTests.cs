/*
 * Checks that the text of a save can be written and read back, and that errors say which field is
 * wrong. Fields are told apart only by their place, so the reader has to ask for the same kinds in
 * the same order as the writer added them.
 */
namespace Quenmara.Tests;

public sealed class SaveTextTests
{
    [Fact]
    public void Every_kind_of_field_comes_back()
    {
        var time = DateUtil.GetDateTime(2024, 6, 1, 16, 0, 0);
        string text = new SaveWriter(0)
            .Add(7u).Add(true).Add(time).Add([1u, 2u]).Add(new PlayerInfo { id = 3, level = 4 })
            .Add([new PlayerInfo { id = 5 }, new PlayerInfo { id = 6 }]).Add(Array.Empty<uint>()).Add("end").ToString();
        // Fields are parted by a bar, items of a list by a colon and the parts of a nested object
        // by a slash. An empty list leaves its field empty, so the place of the next one still
        // holds.
        Assert.Equal("7|1|170956800|1:2|3/4|5/0:6/0||end", text);

        var reader = new SaveReader(text, 0);
        Assert.Equal(7u, reader.ReadNumber());
        Assert.True(reader.ReadFlag());
        Assert.Equal(time, reader.ReadTime());
        Assert.Equal([1u, 2u], reader.ReadNumbers());
        var friend = new PlayerInfo();
        reader.ReadInto(friend);
        Assert.Equal((3u, 4u), (friend.id, friend.level));
        Assert.Equal([5u, 6u], reader.ReadObjects(() => new PlayerInfo()).Select(info => info.id));
        Assert.Empty(reader.ReadNumbers());
        Assert.Equal("end", reader.ReadText());
    }

    [Theory]
    [InlineData("5", "Field 2 is missing in \"5\"")]
    [InlineData("5|x", "Field 2 of \"5|x\" should be a number: \"x\"")]
    [InlineData("5|", "Field 2 of \"5|\" should be a number: \"\"")]
    public void Errors_name_the_field_and_its_value(string text, string message)
    {
        // A PlayerInfo has two fields, id and level, and they are counted from 1. A missing field
        // and an empty one give different messages.
        var error = Assert.Throws<FormatException>(() => new PlayerInfo().DecodeFromString(text, 0));
        Assert.Equal(message, error.Message);
    }
}
