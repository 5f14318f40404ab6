namespace Quenmara;

/// <summary>Asks the server for the rankings and keeps its last answer for a while, as players go back and forth between the tabs.</summary>
public sealed class RankingManager
{
    /// <summary>For so many seconds of real time an answer is good enough.</summary>
    public const double IntervalBetweenGetRankingChecks = 60;

    GameManager gameManager = null!;
    GetRankingResponse? getRankingResponse;
    double getRankingLastHandledTime;

    /// <summary>Gets the kept answer with the next update.</summary>
    Action<GetRankingResponse>? getRankingHandler;

    Ranking Ranking => gameManager.player.ranking;

    /// <summary>Differs after every gain of points.</summary>
    (uint, uint) Points => (Ranking.regionDay, Ranking.regionVp);

    public void OnStart(GameManager gameManager) => this.gameManager = gameManager;

    /// <summary>The handler is called in a later frame, and never if the server doesn't answer: the player is told so here.</summary>
    public void GetRanking(BackendManager backendManager, Action<GetRankingResponse> handler)
    {
        if (IsUpToDate())
        {
            gameManager.log.Log("Get ranking from cache.");
            getRankingHandler = handler;
            return;
        }
        gameManager.log.Log("Get ranking from backend.");
        getRankingHandler = null;
        var pointsWhenAsked = Points;
        backendManager.GetRanking(gameManager.player.userId, (status, response) =>
        {
            if (status == BackendManager.ResponseStatus.Completed) OnGetRankingResponse(response!, pointsWhenAsked, handler);
            else BackendManager.HandleNotCompletedResponse(gameManager, "GetRanking", status, response);
        });
    }

    public void OnUpdate()
    {
        if (getRankingHandler is not { } handler) return;
        getRankingHandler = null;
        handler(getRankingResponse!);
    }

    bool IsUpToDate()
    {
        var clock = gameManager.rules.clock;
        return getRankingResponse != null && !Ranking.getRankingVictoryPointsDirty
            && clock.CurrentRealtimeSinceStartup - getRankingLastHandledTime < IntervalBetweenGetRankingChecks
            && getRankingResponse.currentDay >= DateUtil.DateTimeToDaysExcludingMidnightTicks(clock.CurrentDateTime);
    }

    void OnGetRankingResponse(GetRankingResponse response, (uint, uint) pointsWhenAsked, Action<GetRankingResponse> handler)
    {
        getRankingResponse = response;
        getRankingLastHandledTime = gameManager.rules.clock.CurrentRealtimeSinceStartup;
        if (Points == pointsWhenAsked) Ranking.getRankingVictoryPointsDirty = false; // else the answer is old already
        handler(response);
    }
}
