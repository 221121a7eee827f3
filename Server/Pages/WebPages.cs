using System.Net;

namespace Pelso.Server.Pages;

/// <summary>The pages that the game opens: legal texts, help, news, rates, and the sign-in.</summary>
static class WebPages
{
    const string Frame = """
        <!DOCTYPE html>
        <html lang="ja"><head><meta charset="utf-8"><title>{0}</title></head>
        <body><h1>{0}</h1>
        {1}
        </body></html>
        """;

    public static void Map(WebApplication app, GameServer game)
    {
        app.MapGet("/pages/sign-in", context => Write(context, "アカウントサービス", $"""
            <p>この端末のアカウントサービスです。名前を入れてログインしてください。</p>
            <form method="post" action="/pages/sign-in"><input name="account" value="{FirstPlayers.SampleAccount}"><button>ログイン</button></form>
            """));
        app.MapPost("/pages/sign-in", async context =>
        {
            var form = await context.Request.ReadFormAsync();
            var account = form["account"].ToString().Trim();
            if (account.Length is 0 or > 40)
            {
                context.Response.Redirect("/pages/sign-in");
                return;
            }
            context.Response.Redirect("/pages/signed-in?code=" + game.SignIns.Issue(account));
        });
        app.MapGet("/pages/signed-in", context => Write(context, "ログインしました", "<p>ゲームにもどります。</p>"));
        app.MapGet("/pages/{name}", context => Show(context, game, context.Request.RouteValues["name"]!.ToString()!));
        app.MapGet("/pages/{name}/{one}/{two?}", context => Show(context, game, context.Request.RouteValues["name"]!.ToString()!));
    }

    static Task Show(HttpContext context, GameServer game, string name)
    {
        if (game.World.Pages.GetValueOrDefault(name) is { } page) return Write(context, page.Title, page.Body);
        context.Response.StatusCode = 404;
        return Write(context, "ページがありません", "<p>このページは、いまは開いていません。</p>");
    }

    static Task Write(HttpContext context, string title, string body)
    {
        context.Response.ContentType = "text/html; charset=utf-8";
        return context.Response.WriteAsync(string.Format(Frame, WebUtility.HtmlEncode(title), body));
    }
}
