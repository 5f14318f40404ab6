global using Quenmara.Engine;
