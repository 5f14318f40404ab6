/*
 * Checks that leaving a screen also takes back the loading spinner its request asked for, both
 * while the request is running and after it was given up. MuteServer listens on the local machine,
 * but no code reads or answers, so requests stay open.
 */
using System.Net;
using System.Net.Sockets;

namespace Quenmara.Tests;

/// <summary>Requests to a server that takes them and never answers.</summary>
public sealed class RequestSpinnerTests(RequestSpinnerTests.MuteServer server) : GameTest(server.Settings), IClassFixture<RequestSpinnerTests.MuteServer>
{
    public sealed class MuteServer : IDisposable
    {
        /// <summary>
        /// Port 0 lets the system pick a free one. LocalEndpoint knows it only after Start, so the
        /// constructor starts listening before Settings builds the address.
        /// </summary>
        readonly TcpListener listener = new(IPAddress.Loopback, 0);

        public MuteServer() => listener.Start();

        public GameSettings Settings => new() { ServerUrlPrefix = $"http://{listener.LocalEndpoint}/api/" };

        public void Dispose() => listener.Dispose();
    }

    [Theory]
    [InlineData(1)]
    [InlineData(15)] // given up, and nobody has asked for the outcome yet
    public void A_screen_that_leaves_takes_the_spinner_of_its_request_along(double seconds)
    {
        OpenHub();
        var tabs = hub.tabsSceneManager;
        tabs.LoadScene(TabsSceneManager.SceneType.RankingBattle);
        Frames(5);
        tabs.backendManager.GetRanking("#", new());
        host.Run(seconds);
        Assert.True(IsSpinnerShown);

        tabs.UnloadCurrent();
        Frames(2);
        Assert.Equal((0, false), (game.DefaultLoadingSpinnerRequestedCount, IsSpinnerShown));
    }
}
